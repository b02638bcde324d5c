import { useInsertionEffect, useRef } from 'react';

/** The value of the newest render, for work that an earlier one has begun. */
export function useNewest<Value>(value: Value) {
  const newest = useRef(value);
  // Before any other effect asks for it.
  useInsertionEffect(() => {
    newest.current = value;
  });
  return newest;
}
