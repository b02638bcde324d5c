import { App } from './App';

/** A push message may start the app in the background, where nothing needs to be drawn. */
export function HeadlessCheck({ isHeadless = false }: { isHeadless?: boolean }) {
  return isHeadless ? null : <App />;
}
