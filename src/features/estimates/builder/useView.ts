import { useState } from 'react';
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

/** Opens the price of one estimate, or several side by side. `refusal` says why they can't be compared. */
export function useView(estimate: PricedEstimate) {
  const store = useStore<object>();
  const locale = useLanguage();
  const { navigate } = useModule<CareScreens>();
  const { partyId } = useCostQuestion(estimate);
  const [refusal, setRefusal] = useState<'othersIncomplete' | 'identical' | 'notDone'>();
  const { carePathId } = estimate;

  const compare = async (entries: readonly EstimateEntry[]) => {
    setRefusal(undefined);
    const check = { carePathId, locale, estimateDetails: entries };
    const allowed = await ask(store, actions.getPreCheckAddEstimateRequest(check));
    if (allowed.ended === 'void') return;
    if (allowed.ended !== 'succeeded') return setRefusal('notDone');
    if ((allowed.answer as { canAddEstimate?: boolean } | null)?.canAddEstimate === false)
      return setRefusal('othersIncomplete');
    const question = compareQuestion({ carePathId, partyId, locale, entries });
    const compared = await ask(store, actions.getSosCompareEstimatesRequest(question));
    if (compared.ended === 'void') return;
    if (compared.ended !== 'succeeded') return setRefusal('notDone');
    if ((compared.answer as ComparedEstimates | null)?.isIdentical) return setRefusal('identical');
    navigate('CompareEstimatesPage', { carePathId, carePathName: estimate.carePathName, entries });
  };
  return {
    refusal,
    forgetRefusal: () => setRefusal(undefined),
    view: () => navigate('CostEstimateResults', { estimate }),
    compare,
  };
}
