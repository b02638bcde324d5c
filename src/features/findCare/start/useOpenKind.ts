import { PHARMACIES, URGENT_CARE } from '@/care/kinds/codes';
import { useKindName } from '@/care/kinds/useKindName';
import { useInState } from '@/care/place/useInState';
import { useTrackPress } from '@/member/useTrackPress';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import type { QuickLink } from '@/services/member/findCareChoices';

/** Pharmacies are part of the network in every state, and who can't wait is not held up by a question. */
const OPENS_ANYWHERE = [PHARMACIES, URGENT_CARE];
/** No kind of care, but what care costs. */
const ESTIMATE = 'costEstimate';

/** Opens a kind of care: what it narrows to, or at once who gives it. */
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
