import type { IdCardRecord } from '@/services/member/idCard';
import { nameOf } from './selectors';

/** What tells the cards apart: the first name, with the whole name or the kind of plan where that isn't enough. */
export function labelsOf(cards: readonly IdCardRecord[], kinds: Readonly<Record<string, string>>): string[] {
  const isShared = (label: string, labels: readonly string[]) =>
    labels.filter(other => other === label).length > 1;
  const first = cards.map(card => card.memberFirstName || nameOf(card));
  const whole = cards.map((card, place) => {
    const label = first[place] ?? '';
    return isShared(label, first) ? nameOf(card) : label;
  });
  return cards.map(({ contractType = '' }, place) => {
    const label = whole[place] ?? '';
    const kind = kinds[contractType.toUpperCase()] ?? contractType;
    return isShared(label, whole) && kind ? `${first[place]}, ${kind}` : label;
  });
}
