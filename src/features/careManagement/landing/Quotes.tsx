import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useNurseEvent } from '../nurseEvents';
import { useOneAtATime } from './useOneAtATime';

interface QuotesProps {
  quotes: readonly string[];
  /** The person being quoted. */
  signature: string;
}

/** Quotes by other members, one at a time. */
export function Quotes({ quotes, signature }: QuotesProps) {
  const texts = useTexts('careManagement');
  const tell = useNurseEvent();
  const { item, pager } = useOneAtATime(quotes, texts.quotesTitle, (from, to) =>
    tell(to === (from + 1) % quotes.length ? 'QUOTE_FORWARD' : 'QUOTE_BACKWARD'),
  );
  if (!item) return null;
  return (
    <Card style={{ gap: 8 }}>
      <AppText>“{item}”</AppText>
      <AppText variant="note">{signature}</AppText>
      {pager}
    </Card>
  );
}
