import { useState } from 'react';
import { useSelector } from 'react-redux';
import { hasWords } from '@/session/settings';

/** True once the sign-in page has its words. Later changes of the language don't begin anything anew. */
export function useIsWorded() {
  const isWorded = useSelector(hasWords);
  const [wasWorded, setWorded] = useState(isWorded);
  if (isWorded && !wasWorded) setWorded(true);
  return wasWorded;
}
