import type { Shortcut } from '../../src/services/member/configuration';
import type { Language } from '../../src/services/member/session';
import type { Memory } from '../memory';
import { discountsPage } from './brandOf';

/** The link of who leads to a site of somebody else's. */
type Entry = readonly [key: string, en: string, es: string, link?: string];

const ALWAYS: readonly Entry[] = [
  ['idCard', 'ID card', 'Tarjeta de miembro'],
  ['claims', 'Claims', 'Reclamaciones'],
];

const CHOSEN: readonly Entry[] = [
  ['benefits', 'Benefits', 'Beneficios'],
  ['deductibles', 'Plan spending', 'Gastos del plan'],
];

const OFFERED: readonly Entry[] = [
  ['careTeam', 'Care team', 'Mi equipo médico'],
  ['Payments', 'Payments', 'Pagos'],
  ['documentsAndForms', 'Documents and forms', 'Documentos y formularios'],
  ['urgentCare', 'Urgent care', 'Atención urgente'],
  ['discountPrograms', 'Discounts', 'Descuentos', discountsPage],
];

/** What the member has put on their home (true) or taken off it (false). */
export const changedShortcuts = (memory: Memory) => memory.get('shortcuts', () => new Map<string, boolean>());

/** What members may put on their home, and what stands there already. */
export const shortcutsIn = (language: Language, changed: ReadonlyMap<string, boolean>): Shortcut[] => {
  const shortcut =
    (settings: Pick<Shortcut, 'isMandatory' | 'isShortcut'>) =>
    ([key, en, es, link = '']: Entry): Shortcut => ({
      key,
      title: { en, es }[language],
      link,
      type: link ? 'externalLink' : 'link',
      disclaimer: Boolean(link),
      ...settings,
      isShortcut: changed.get(key) ?? settings.isShortcut,
    });
  return [
    ...ALWAYS.map(shortcut({ isMandatory: true, isShortcut: true })),
    ...CHOSEN.map(shortcut({ isShortcut: true })),
    ...OFFERED.map(shortcut({ isShortcut: false })),
  ];
};
