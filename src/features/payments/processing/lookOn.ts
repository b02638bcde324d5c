import { AppState } from 'react-native';

const SOON = 4000;
const LATEST = 30_000;

/**
 * Repeats a check with growing pauses until it returns false. Pauses while the app is in the background. Returns a
 * function to stop.
 */
export function lookOn(look: () => Promise<boolean>, first = SOON): () => void {
  let timer: ReturnType<typeof setTimeout>;
  let isOver = false;
  const wait = (pause: number) => {
    timer = setTimeout(async () => {
      const isSeen = AppState.currentState !== 'background';
      if ((!isSeen || (await look())) && !isOver) wait(Math.min(Math.max(pause * 1.5, SOON), LATEST));
    }, pause);
  };
  wait(first);
  return () => {
    isOver = true;
    clearTimeout(timer);
  };
}
