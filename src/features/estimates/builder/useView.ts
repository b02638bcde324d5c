import { useStore } from 'react-redux';
import { myCareTeam } from '@/care/state';
import { useLanguage } from '@/member/useLanguage';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import type { ComparedEstimates, EstimateEntry } from '@/services/member/estimates';
import { ask } from '@/slices/flowMiddleware';
import { compareQuestion } from '../compare/compareQuestion';
import type { PricedEstimate } from '../priced';
import { useCostQuestion } from '../priced';

const { actions } = myCareTeam;

type Refusal = 'othersIncomplete' | 'identical' | 'notDone';

/** Opens the price of one estimate, or several side by side. */
export function useView(estimate: PricedEstimate) {
  const store = useStore<object>();
  const locale = useLanguage();
  const { navigate } = useModule<CareScreens>();
  const { partyId } = useCostQuestion(estimate);
  const { carePathId, carePathName } = estimate;

  return {
    view: () => navigate('CostEstimateResults', { estimate }),
    /** Resolves to why they can't be compared. */
    async compare(entries: readonly EstimateEntry[]): Promise<Refusal | undefined> {
      const check = { carePathId, locale, estimateDetails: entries };
      const allowed = await ask(store, actions.getPreCheckAddEstimateRequest(check));
      if (allowed.ended === 'void') return undefined;
      if (allowed.ended !== 'succeeded') return 'notDone';
      if ((allowed.answer as { canAddEstimate?: boolean } | null)?.canAddEstimate === false)
        return 'othersIncomplete';
      const question = compareQuestion({ carePathId, partyId, locale, entries });
      const compared = await ask(store, actions.getSosCompareEstimatesRequest(question));
      if (compared.ended === 'void') return undefined;
      if (compared.ended !== 'succeeded') return 'notDone';
      if ((compared.answer as ComparedEstimates | null)?.isIdentical) return 'identical';
      navigate('CompareEstimatesPage', { carePathId, carePathName, entries });
      return undefined;
    },
  };
}
