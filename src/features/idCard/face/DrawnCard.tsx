import { useState } from 'react';
import { useTexts } from '@/member/texts';
import type { IdCardRecord } from '@/services/member/idCard';
import { Turning } from '../Turning';
import { CardBack } from './CardBack';
import { CardFace } from './CardFace';
import { CardFrame } from './CardFrame';

interface DrawnCardProps {
  card: IdCardRecord;
  isTurned: boolean;
  /** There is no content below that would move when the card is turned. */
  isLast?: boolean;
}

/** A card drawn from the plan's data, so that its numbers follow the member's text size. */
export function DrawnCard({ card, isTurned, isLast }: DrawnCardProps) {
  const { backTitle } = useTexts('idCard');
  const [height, setHeight] = useState<number>();
  return (
    <Turning isTurned={isTurned}>
      {isTurned ? (
        <CardFrame title={backTitle} minHeight={isLast ? undefined : height}>
          <CardBack card={card} />
        </CardFrame>
      ) : (
        <CardFrame title={card.planName} onHeight={setHeight}>
          <CardFace card={card} />
        </CardFrame>
      )}
    </Turning>
  );
}
