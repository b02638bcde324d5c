import { useRef, useState } from 'react';

const doubleTap = 300;

interface Rules<Key> {
  open?: readonly Key[];
  /** Opening one closes the others. */
  oneAtATime?: boolean;
  /** A quick second tap turns all panels over, not only the tapped one. */
  doubleTapForAll?: boolean;
}

/** Which of several `CollapsiblePanel`s are open: `<CollapsiblePanel title="…" {...panel('costs')} />`. */
export function usePanels<Key>(keys: readonly Key[], rules: Rules<Key> = {}) {
  const [open, setOpen] = useState<readonly Key[]>(rules.open ?? []);
  const lastTap = useRef(0);

  const turn = (turned: readonly Key[]) => (now: readonly Key[]) =>
    keys.filter(key => now.includes(key) !== turned.includes(key));

  const toggle = (key: Key) => {
    const isSecondTap = Date.now() - lastTap.current < doubleTap;
    lastTap.current = isSecondTap ? 0 : Date.now();
    if (rules.oneAtATime) setOpen(now => (now.includes(key) ? [] : [key]));
    // The first tap has already turned this panel.
    else if (rules.doubleTapForAll && isSecondTap) setOpen(turn(keys.filter(other => other !== key)));
    else setOpen(turn([key]));
  };
  return (key: Key) => ({ isOpen: open.includes(key), onToggle: () => toggle(key) });
}
