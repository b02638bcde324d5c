/*
 * Gives a page two ways to open the `DoctorList` screen. `search` first makes sure that the plan's
 * networks are known and that the plan offers the care, and shows an alert otherwise.
 * `searchUrgentCare` goes there directly. Both read the store when they run instead of selecting
 * state while rendering, so the search that is passed on reflects answers that arrived in the
 * meantime.
 */
import { useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { useIsHere } from '@/components/form/useIsHere';
import { member } from '@/member/plan/olderMember';
import { useTexts } from '@/member/texts';
import { trackVisit } from '@/member/trackVisit';
import type { OlderCareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import { getRoute } from '@/services/platform';
import { ask } from '@/slices/flowMiddleware';
import { isOffered, kindOfList } from './lists';
import type { OlderSearch } from './search/state';
import { provider } from './search/state';
import { searchRecordOf } from './searchRecord';

const { actions } = provider;
const count = (action: string, label: string) => sendEvent('provider search scenario', action, label);

interface About {
  /** A kind of pharmacy that not all plans offer. */
  pharmacyType?: string;
  /** The member described what happened, instead of naming a provider or specialty. */
  isTold?: boolean;
}

/** Opens the older platform's lists of providers. */
export function useOlderSearch() {
  const store = useStore<object>();
  const isHere = useIsHere();
  const { findCare } = useTexts('appNavigation');
  const { serviceMissing, refusedTitle, refusedText } = useTexts('providerSearch');
  const { cancel, tryAgain } = useTexts('general');
  const { navigate } = useModule<OlderCareScreens>();

  /** Waits for the plan's networks. They are requested when the page opens, but the answer may be late or missing. */
  const knowNetworks = async () => {
    // An empty list counts as known. Only an answer without a list, or no answer, does not.
    const areKnown = () =>
      Array.isArray(provider.read(store.getState()).pdmNetworksList?.data?.data?.memberNetworkList);
    // The outcome of `ask` is ignored, because the state decides: a failure and an answer without
    // a list both end as not known.
    if (!areKnown()) await ask(store, actions.sendNetworkListRequest({}));
    return areKnown();
  };
  const search = async (title: string, wishes: Partial<OlderSearch> = {}, about: About = {}) => {
    const { pharmacyType } = about;
    // An earlier `searchUrgentCare` may have left the banner on.
    store.dispatch(actions.changeUrgentCareBanner(false));
    const areKnown = await knowNetworks();
    // The member may have left during the wait. Without this check, an alert or a new screen would
    // appear over another page.
    if (!isHere.current) return;
    if (!areKnown)
      return showAlert({
        title: refusedTitle,
        message: refusedText,
        buttons: [
          { title: cancel, cancels: true },
          { title: tryAgain, onPress: () => void search(title, wishes, about) },
        ],
      });
    // Must come after the wait, since the record copies the network codes that the answer has just
    // stored. `wishes` override the choices held in the state.
    const record = searchRecordOf(store.getState(), wishes);
    if (!isOffered(record, member.read(store.getState()).visibilityRules?.isStateGroup))
      return showAlert({ title: findCare, message: serviceMissing, dismissable: false });
    // Any `pharmacyType`, even an empty one, opens the doctor list, so the pharmacy event below is
    // not counted for it.
    const kind = pharmacyType === undefined ? kindOfList(record) : 'DOCTORLIST';
    if (kind === 'PHARMACY') count('U65 pharmacy search', 'attempting pharmacy search for U65 user');
    navigate('DoctorList', { title, kind, search: record, ...about });
  };
  const searchUrgentCare = (title: string) => {
    count('urgent care search', 'attempting urgent care search');
    store.dispatch(actions.changeUrgentCareBanner(true));
    if (getRoute() === 'U65') trackVisit(store, 'URGENTCARE');
    // There is no wait for the networks here. The record carries the codes held at this moment.
    navigate('DoctorList', { title, kind: 'URGENTCARE', search: searchRecordOf(store.getState()) });
  };
  return { search, searchUrgentCare };
}
