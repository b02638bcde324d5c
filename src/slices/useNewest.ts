import { useInsertionEffect, useRef } from 'react';

/** For work that outlasts the drawing in which it began: what the newest drawing has brought. */
export function useNewest<Value>(value: Value) {
  const newest = useRef(value);
  // Before any other effect asks for it.
  useInsertionEffect(() => {
    newest.current = value;
  });
  return newest;
}
