import { labelsApart } from '@/format/namesApart';
import type { IdCardRecord } from '@/services/member/idCard';
import { holderOf } from './selectors';

/** The labels that distinguish the cards: the person's name and, if that isn't unique, the kind of plan. */
export const labelsOf = (cards: readonly IdCardRecord[], kinds: Readonly<Record<string, string>>) =>
  labelsApart(cards.map(holderOf), (place, name) => {
    const type = cards[place]?.contractType ?? '';
    const kind = kinds[type.toUpperCase()] ?? type;
    return kind && `${name}, ${kind}`;
  });
