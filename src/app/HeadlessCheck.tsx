import { App } from './App';

/** A push message may start the app in the background: then nothing is drawn. */
export function HeadlessCheck({ isHeadless = false }: { isHeadless?: boolean }) {
  return isHeadless ? null : <App />;
}
