/**
 * Describes the choices for orders on paper and holds a fixed set of them, with no document
 * selected at first.
 */
export interface ChoicesByMail {
  langauges: readonly { name: string; id: string }[];
  documentType: readonly { name: string }[];
  selectDocuments: readonly { name: string; id: string; selected: boolean }[];
}

/**
 * The ids come from the positions, from '1' to '5', so a name inserted in the middle changes the
 * ids after it.
 */
const NAMES = [
  'Medicare Adv.Terms & Conditions',
  'Benefits Summary PDF',
  'Benefits Booklet/EOC',
  'Medicare Adv.Plan Details1',
  'Medicare Adv.Plan Details2',
];

/** The documents that the plan prints, and their languages. */
export const CHOICES_BY_MAIL: ChoicesByMail = {
  langauges: [
    { name: 'English', id: '1' },
    { name: 'Español', id: '2' },
  ],
  documentType: [{ name: 'ALL' }],
  selectDocuments: NAMES.map((name, position) => ({ name, id: String(position + 1), selected: false })),
};
