import type { Shortcut } from '@/services/member/configuration';
import type { ShortcutChanges } from '@/services/member/dashboard';

type Shortcuts = readonly Shortcut[];

const isOnHome = ({ isMandatory, isShortcut }: Shortcut) => Boolean(isMandatory || isShortcut);

/** Sorts the mandatory shortcuts first, then those that the member has chosen, then the rest. */
export const arrange = (shortcuts: Shortcuts): Shortcuts => [
  ...shortcuts.filter(({ isMandatory }) => isMandatory),
  ...shortcuts.filter(({ isMandatory, isShortcut }) => isShortcut && !isMandatory),
  ...shortcuts.filter(shortcut => !isOnHome(shortcut)),
];

export const countOnHome = (shortcuts: Shortcuts) => shortcuts.filter(isOnHome).length;

/** The list after a shortcut has been added or removed. */
export const toggle = (shortcuts: Shortcuts, changed: Shortcut) =>
  arrange(shortcuts.map(one => (one.key === changed.key ? { ...one, isShortcut: !one.isShortcut } : one)));

/** The shortcuts to add to the home, and the back end's records to delete. */
export function changesBetween(saved: Shortcuts, edited: Shortcuts): Pick<ShortcutChanges, 'add' | 'delete'> {
  const held = saved.filter(isOnHome);
  const chosen = edited.filter(isOnHome);
  const without = (those: Shortcuts) => (one: Shortcut) => !those.some(({ key }) => key === one.key);
  return { add: chosen.filter(without(held)), delete: held.filter(without(chosen)) };
}

export const isChange = (changes: Pick<ShortcutChanges, 'add' | 'delete'>) =>
  changes.add.length + changes.delete.length > 0;
