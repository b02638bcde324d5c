import { useEffect, useRef, useState } from 'react';
import { type CountedEvent, sendEvent } from '@/services/analytics';

/** Counts each field once, when somebody starts typing. An event per key would reveal the length of secrets. */
export function useTypingCount(values: Readonly<Record<string, string>>, event: CountedEvent) {
  const [start] = useState(values);
  const counted = useRef(new Set<string>());
  useEffect(() => {
    for (const [name, value] of Object.entries(values)) {
      if (value === (start[name] ?? '') || counted.current.has(name)) continue;
      counted.current.add(name);
      sendEvent(...event);
    }
  }, [values, start, event]);
}
