import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { useJudge, WishList } from '@/features/doctorMatch/parts';
import { useTexts } from '@/member/texts';
import { CompareRow } from './CompareRow';
import type { Column } from './useComparison';

/** The member's wishes from the doctor match, and which of the providers meet them. */
export function ComparedWishes({ columns }: { columns: readonly Column[] }) {
  const { yourWishes } = useTexts('doctorMatch');
  const judge = useJudge();
  if (!columns.some(({ details }) => judge(details).length)) return null;
  return (
    <Card>
      <AppText variant="smallBold">{yourWishes}</AppText>
      <CompareRow columns={columns}>
        {({ details }) => <WishList wishes={judge(details)} isNarrow />}
      </CompareRow>
    </Card>
  );
}
