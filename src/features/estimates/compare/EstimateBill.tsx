import { numberOf } from '@/care/selectors';
import { Card } from '@/components/cards/Card';
import { Label } from '@/components/text/Label';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import type { ComparedEstimate } from '@/services/member/estimateRecords';
import { totalOf } from '../priced';

/** The price of each part of an estimate, and the total. */
export function EstimateBill({ estimate }: { estimate: ComparedEstimate }) {
  const { notAvailableLabel, total } = useTexts('setsOfServicesCompare');
  return (
    <Card>
      {(estimate.procedureEstimates ?? []).map(({ displayTag = '', estimatedCost }, place) => {
        const cost = numberOf(estimatedCost);
        return (
          <Label
            // biome-ignore lint/suspicious/noArrayIndexKey: a treatment may have the same part twice
            key={place}
            inLine
            title={displayTag}
            value={cost === null ? notAvailableLabel : formatMoney(cost)}
          />
        );
      })}
      <Label inLine variant="bodyBold" title={total} value={totalOf(estimate) ?? notAvailableLabel} />
    </Card>
  );
}
