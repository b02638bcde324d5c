import { useInsertionEffect, useRef } from 'react';

/** The latest render's value, for work that an earlier render has started. */
export function useNewest<Value>(value: Value) {
  const newest = useRef(value);
  // Insertion effects run first, so that all other effects already see the new value.
  useInsertionEffect(() => {
    newest.current = value;
  });
  return newest;
}
