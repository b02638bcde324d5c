import { useRef, useState } from 'react';

interface Rules<Key> {
  open?: readonly Key[];
  /** Opening one closes the others. */
  oneAtATime?: boolean;
  /** In milliseconds: a second tap within this time, on any panel, opens or closes all of them. */
  doubleTap?: number;
}

/** Remembers which `CollapsiblePanel`s are open: `<CollapsiblePanel title="…" {...panel('costs')} />`. */
export function usePanels<Key>(keys: readonly Key[], { doubleTap = 0, ...rules }: Rules<Key> = {}) {
  const [open, setOpen] = useState<readonly Key[]>(rules.open ?? []);
  const firstTap = useRef<{ key: Key; time: number }>(undefined);

  const turn = (turned: readonly Key[]) => (now: readonly Key[]) =>
    keys.filter(key => now.includes(key) !== turned.includes(key));

  const toggle = (key: Key) => {
    if (rules.oneAtATime) return setOpen(now => (now.includes(key) ? [] : [key]));
    const first = firstTap.current;
    const isSecond = first !== undefined && Date.now() - first.time < doubleTap;
    firstTap.current = isSecond ? undefined : { key, time: Date.now() };
    // The first tap has already turned its own panel.
    setOpen(turn(isSecond ? keys.filter(other => other !== first.key) : [key]));
  };
  return (key: Key) => ({ isOpen: open.includes(key), onToggle: () => toggle(key) });
}
