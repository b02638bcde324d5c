import { useEffect, useState } from 'react';

/** In milliseconds. While typing a word, people pause for less. */
const PAUSE = 250;

/** Whether a text has stopped changing. A search for half a word would only delay the one for all of it. */
export function useHasRested(text: string) {
  const [rested, setRested] = useState(text);
  useEffect(() => {
    const timer = setTimeout(() => setRested(text), PAUSE);
    return () => clearTimeout(timer);
  }, [text]);
  return rested === text;
}
