import { PHARMACIES, URGENT_CARE } from '@/care/kinds/codes';
import { useKindName } from '@/care/kinds/useKindName';
import { useInState } from '@/care/place/useInState';
import { useTrackPress } from '@/member/useTrackPress';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import type { QuickLink } from '@/services/member/findCareChoices';

/** Pharmacies are in the network in all states, and urgent care must not be delayed by a question. */
const OPENS_ANYWHERE = [PHARMACIES, URGENT_CARE];
/** Not a kind of care, but the estimate of its cost. */
const ESTIMATE = 'costEstimate';

/** Opens a kind of care: either a page to narrow it down, or its providers directly. */
export function useOpenKind() {
  const { navigate } = useModule<CareScreens>();
  const { whenInState, notice } = useInState();
  const trackPress = useTrackPress();
  const nameOf = useKindName();

  const open = (kind: QuickLink) => {
    const { triageCategoryType: title = '', triageCategories: categories, categoryCode, displayCode } = kind;
    const event = { capability: 'FIND_CARE', subCapability: 'MAIN_SEARCH_LANDING', subSubCapability: title };
    trackPress(event, title, { link_type: 'medc button' });
    if (title === ESTIMATE) navigate('CostEstimateSOS');
    else if (categories?.length) navigate('quickLinkDetails', { title, categories });
    else if (categoryCode === PHARMACIES)
      navigate('quickLinkDetails', { title, parentCode: kind.parentCode || displayCode || PHARMACIES });
    else navigate('providerSearch', { wanted: { title: nameOf(kind), categoryCode } });
  };
  const openKind = (kind: QuickLink) =>
    OPENS_ANYWHERE.includes(kind.categoryCode ?? '') || kind.triageCategoryType === ESTIMATE
      ? open(kind)
      : whenInState(() => open(kind));
  return { openKind, notice };
}
