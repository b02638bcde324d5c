import { useState } from 'react';
import { Card } from '@/components/cards/Card';
import { Pager } from '@/components/lists/Pager';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useNurseEvent } from '../nurseEvents';

interface QuotesProps {
  quotes: readonly string[];
  /** Who says so. */
  signature: string;
}

/** What other members say, one at a time. */
export function Quotes({ quotes, signature }: QuotesProps) {
  const texts = useTexts('careManagement');
  const tell = useNurseEvent();
  const [place, setPlace] = useState(0);
  if (!quotes.length) return null;
  const turnTo = (page: number) => {
    tell(page === ((place + 1) % quotes.length) + 1 ? 'QUOTE_FORWARD' : 'QUOTE_BACKWARD');
    setPlace(page - 1);
  };
  return (
    <Card style={{ gap: 8 }}>
      <AppText>“{quotes[place]}”</AppText>
      <AppText variant="note">{signature}</AppText>
      <Pager
        compact
        turnsAround
        of={texts.quotesTitle}
        page={place + 1}
        pageCount={quotes.length}
        onPage={turnTo}
      />
    </Card>
  );
}
