import type { Shortcut } from '../../src/services/member/configuration';
import type { Language } from '../../src/services/member/session';
import type { Memory } from '../memory';
import { discountsPage } from './brandOf';
import { type Item, namedPage, page, site } from './navigationItems';

const ALWAYS = [page('idCard'), page('claims')];
const CHOSEN = [page('benefits'), page('deductibles')];
const OFFERED = [
  page('careTeam'),
  page('Payments'),
  page('documentsAndForms'),
  namedPage('urgentCare', 'Urgent care', 'Atención urgente'),
  site('discountPrograms', discountsPage, 'Discounts', 'Descuentos'),
];

/** The shortcuts that the member has added to their home (true) or removed from it (false). */
export const changedShortcuts = (memory: Memory) => memory.get('shortcuts', () => new Map<string, boolean>());

/** The shortcuts that members can have on their home, and which of them are there. */
export const shortcutsIn = (language: Language, changed: ReadonlyMap<string, boolean>): Shortcut[] => {
  const shortcut =
    (settings: Pick<Shortcut, 'isMandatory' | 'isShortcut'>) =>
    (item: Item): Shortcut => {
      const entry = item(language);
      return { ...entry, ...settings, isShortcut: changed.get(entry.key) ?? settings.isShortcut };
    };
  return [
    ...ALWAYS.map(shortcut({ isMandatory: true, isShortcut: true })),
    ...CHOSEN.map(shortcut({ isShortcut: true })),
    ...OFFERED.map(shortcut({ isShortcut: false })),
  ];
};
