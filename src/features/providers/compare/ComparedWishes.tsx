import { Card } from '@/components/cards/Card';
import { useJudge, WishList } from '@/features/doctorMatch/parts';
import { useTexts } from '@/member/texts';
import { ComparedRow } from './ComparedRow';
import type { Column } from './useComparison';

/** The member's wishes from the doctor match, and which of the providers meet them. */
export function ComparedWishes({ columns }: { columns: readonly Column[] }) {
  const { yourWishes, notMet } = useTexts('doctorMatch');
  const judge = useJudge();
  if (!columns.some(({ details }) => judge(details).length)) return null;
  return (
    <Card>
      <ComparedRow
        columns={columns}
        title={yourWishes}
        linesOf={({ details }) =>
          judge(details).map(({ text, isMet }) => (isMet ? text : `${notMet} ${text}`))
        }
      >
        {({ details }) => <WishList wishes={judge(details)} isNarrow />}
      </ComparedRow>
    </Card>
  );
}
