import { wordsForLog } from '@/native/page/errorWords';

export const log = (line: string) => console.error(`[ErrorHandler] ${line}`);

export const messageOf = (error: unknown) =>
  (error as Partial<Error> | null | undefined)?.message || 'Unknown error occurred';

export function handleError(error: unknown, context: string, callback?: (message: string) => void) {
  const message = messageOf(error);
  log(`${context}: ${wordsForLog(error, message)}`);
  const { stack } = Object(error) as Partial<Error>;
  if (stack && __DEV__) log(`Stack trace: ${stack}`);
  try {
    callback?.(message);
  } catch (thrown) {
    log(`Error in user callback: ${wordsForLog(thrown, messageOf(thrown))}`);
  }
}

/** What the function returns, or the fallback when it throws. */
export function safeCall<Result, Fallback = null>(
  run: () => Result,
  context: string,
  fallback: Fallback = null as Fallback,
) {
  try {
    return run();
  } catch (error) {
    handleError(error, context);
    return fallback;
  }
}

export async function safeAsyncCall<Result, Fallback = null>(
  run: () => Promise<Result>,
  context: string,
  fallback: Fallback = null as Fallback,
) {
  try {
    return await run();
  } catch (error) {
    handleError(error, context);
    return fallback;
  }
}

export function handleComponentError(error: unknown, info: { componentStack?: string | null }, name: string) {
  log(`Component error in ${name}: ${wordsForLog(error, messageOf(error))}`);
  log(`Component Stack: ${info.componentStack ?? ''}`);
}
