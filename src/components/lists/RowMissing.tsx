import { useTexts } from '@/member/texts';
import { Card } from '../cards/Card';
import { AppText } from '../text/AppText';

/** Stands in a list for an item that can't be drawn, so that nobody thinks there is none. */
export function RowMissing() {
  const { partMissing } = useTexts('general');
  return (
    <Card>
      <AppText variant="note">{partMissing}</AppText>
    </Card>
  );
}
