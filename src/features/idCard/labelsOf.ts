import { labelsApart } from '@/format/namesApart';
import type { IdCardRecord } from '@/services/member/idCard';
import { holderOf } from './selectors';

/** What tells the cards apart: whose they are, with the kind of plan where that isn't enough. */
export const labelsOf = (cards: readonly IdCardRecord[], kinds: Readonly<Record<string, string>>) =>
  labelsApart(cards.map(holderOf), (place, name) => {
    const type = cards[place]?.contractType ?? '';
    const kind = kinds[type.toUpperCase()] ?? type;
    return kind && `${name}, ${kind}`;
  });
