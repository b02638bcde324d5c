import { useDispatch } from 'react-redux';
import { myCareTeam } from '@/care/state';
import { useLanguage } from '@/member/useLanguage';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import type { EstimateEntry, SetDefaultsRequest } from '@/services/member/estimateRecords';
import { ask as askFor } from '@/slices/flowMiddleware';
import { compareQuestion } from '../compare/compareQuestion';
import type { PricedEstimate } from '../priced';
import { useCostQuestion } from '../priced';
import { useAsk } from '../useAsk';

const { actions } = myCareTeam;

/** Estimates in which some parts have no provider yet. */
interface Unfinished {
  open: readonly string[];
  /** The complete estimates, which can be compared without the others. */
  finished: readonly EstimateEntry[];
}

type Refusal = 'othersIncomplete' | 'identical' | 'notDone' | Unfinished;

/**
 * Opens the price of one estimate, or compares several. `question` is the request for the current version of one of
 * them.
 */
export function useView(estimate: PricedEstimate, question: SetDefaultsRequest) {
  const ask = useAsk();
  const dispatch = useDispatch();
  const locale = useLanguage();
  const { navigate } = useModule<CareScreens>();
  const { partyId } = useCostQuestion(estimate);
  const { carePathId, carePathName, categoryName } = estimate;

  /** Undefined if that can't be found out. */
  const findUnfinished = async (entries: readonly EstimateEntry[]): Promise<Unfinished | undefined> => {
    const answers = await Promise.all(
      entries.map(entry =>
        askFor({ dispatch }, actions.getSosSetDefaultsRequest({ ...question, estimate: entry.estimate })),
      ),
    );
    const isOpen = answers.map(end =>
      end.ended === 'succeeded' ? end.answer?.allSelected === false : undefined,
    );
    if (isOpen.includes(undefined) || !isOpen.includes(true)) return undefined;
    return {
      open: entries.filter((_entry, place) => isOpen[place]).map(({ estimate }) => estimate),
      finished: entries.filter((_entry, place) => !isOpen[place]),
    };
  };
  return {
    view: () => navigate('CostEstimateResults', { estimate }),
    /** Resolves to the reason if they can't be compared. */
    async compare(entries: readonly EstimateEntry[]): Promise<Refusal | undefined> {
      const check = { carePathId, locale, estimateDetails: entries };
      const allowed = await ask(actions.getPreCheckAddEstimateRequest(check));
      if (!allowed) return undefined;
      if (!allowed.isDone) return 'notDone';
      if (allowed.answer?.canAddEstimate === false)
        return (await findUnfinished(entries)) ?? 'othersIncomplete';
      const comparison = compareQuestion({ carePathId, partyId, locale, entries });
      const compared = await ask(actions.getSosCompareEstimatesRequest(comparison));
      if (!compared) return undefined;
      if (!compared.isDone) return 'notDone';
      if (compared.answer?.isIdentical) return 'identical';
      navigate('CompareEstimatesPage', { carePathId, carePathName, categoryName, entries });
      return undefined;
    },
  };
}
