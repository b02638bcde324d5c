import { myCareTeam } from '@/care/state';
import { useLanguage } from '@/member/useLanguage';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import type { ComparedEstimates, EstimateEntry } from '@/services/member/estimateRecords';
import { compareQuestion } from '../compare/compareQuestion';
import type { PricedEstimate } from '../priced';
import { useCostQuestion } from '../priced';
import { useAsk } from '../useAsk';

const { actions } = myCareTeam;

type Refusal = 'othersIncomplete' | 'identical' | 'notDone';

/** Opens the price of one estimate, or several side by side. */
export function useView(estimate: PricedEstimate) {
  const ask = useAsk();
  const locale = useLanguage();
  const { navigate } = useModule<CareScreens>();
  const { partyId } = useCostQuestion(estimate);
  const { carePathId, carePathName } = estimate;

  return {
    view: () => navigate('CostEstimateResults', { estimate }),
    /** Resolves to why they can't be compared. */
    async compare(entries: readonly EstimateEntry[]): Promise<Refusal | undefined> {
      const check = { carePathId, locale, estimateDetails: entries };
      const allowed = await ask<{ canAddEstimate?: boolean }>(actions.getPreCheckAddEstimateRequest(check));
      if (!allowed) return undefined;
      if (!allowed.isDone) return 'notDone';
      if (allowed.answer?.canAddEstimate === false) return 'othersIncomplete';
      const question = compareQuestion({ carePathId, partyId, locale, entries });
      const compared = await ask<ComparedEstimates>(actions.getSosCompareEstimatesRequest(question));
      if (!compared) return undefined;
      if (!compared.isDone) return 'notDone';
      if (compared.answer?.isIdentical) return 'identical';
      navigate('CompareEstimatesPage', { carePathId, carePathName, entries });
      return undefined;
    },
  };
}
