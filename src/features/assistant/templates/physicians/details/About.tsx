import { Label } from '@/components/text/Label';
import type { DirectAnswers } from '@/services/chat/templates';
import { useChatText } from '../../../conversation/chatTexts';
import { listed } from '../../../conversation/listed';

type Entries = DirectAnswers['changePCPMoreDetails']['key_about'];

const ROWS = [
  ['key_specialties', 'label_specialties'],
  ['key_boardCertifications', 'label_certified'],
  ['key_languages', 'label_languages'],
  ['key_hospitals', 'label_hospitals'],
  ['key_graduated', 'label_graduated'],
] as const;

/** The texts in a value, which may be a list or contain records with one field. */
const wordsOf = (value: unknown): string[] =>
  [value]
    .flat()
    .flatMap(each => (typeof each === 'object' && each ? Object.values(each) : [each]))
    .filter(each => each !== null && each !== undefined && each !== '')
    .map(String);

/** The values of all entries whose key contains this text. */
const findKeyValue = (entries: Entries, key: string) =>
  listed(entries)
    .filter(entry => entry.key?.includes(key))
    .flatMap(({ value }) => wordsOf(value))
    .join(', ');

export function About({ entries }: { entries: Entries }) {
  const text = useChatText();
  return ROWS.map(([key, label]) => {
    const value = findKeyValue(entries, key);
    return value ? <Label key={key} title={text(label)} value={value} /> : null;
  });
}
