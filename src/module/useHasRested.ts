import { useEffect, useState } from 'react';

/** In milliseconds. Between the letters of a word people pause for less. */
const PAUSE = 250;

/** Whether a typed text has stayed the same for a moment. Questions about half a word would only hold up the last one. */
export function useHasRested(text: string) {
  const [rested, setRested] = useState(text);
  useEffect(() => {
    const timer = setTimeout(() => setRested(text), PAUSE);
    return () => clearTimeout(timer);
  }, [text]);
  return rested === text;
}
