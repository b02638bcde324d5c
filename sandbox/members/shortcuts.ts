import type { Shortcut } from '../../src/services/member/configuration';
import type { Language } from '../../src/services/member/session';

type Entry = readonly [key: string, en: string, es: string];

const ALWAYS: readonly Entry[] = [
  ['idCard', 'Member ID card', 'Tarjeta de miembro'],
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
  ['urgentCare', 'Urgent care', 'Atención de urgencia'],
];

/** What members may put on their home, and what stands there already. */
export const shortcutsIn = (language: Language): Shortcut[] => {
  const shortcut =
    (settings: Pick<Shortcut, 'isMandatory' | 'isShortcut'>) =>
    ([key, en, es]: Entry): Shortcut => ({ key, title: { en, es }[language], type: 'link', ...settings });
  return [
    ...ALWAYS.map(shortcut({ isMandatory: true, isShortcut: true })),
    ...CHOSEN.map(shortcut({ isShortcut: true })),
    ...OFFERED.map(shortcut({ isShortcut: false })),
  ];
};
