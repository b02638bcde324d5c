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
  /** Nothing stands below it that would move as it is turned. */
  isLast?: boolean;
}

/** A card made of what the plan knows, so that its numbers grow with the member's text size. */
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
