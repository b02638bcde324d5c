import type { Store } from 'redux';
import { linkedPage, NavigationService } from '@/navigation/NavigationService';
import type { Contract, Delegation } from '@/services/member/session';
import { urlConfig } from '@/services/urlConfig';
import { login } from '@/session/login';
import { placeOf } from '@/session/openedPlan';
import { isPlanOpen, settings } from '@/session/settings';
import { getOpenPlan, planKey, turnToPlan } from '@/session/tokens';
import { resetMember } from '@/slices/actions';
import { ask } from '@/slices/flowMiddleware';
import './appStart';
import { getLacksFirstTerms } from '../links/firstRoute';
import {
  getCurrentSelectedContract,
  getDelegations,
  getMobileSupportedContracts,
  getRXLinkOut,
  isPersonalRepresentative,
} from './contracts';
import { member } from './olderMember';

interface Options {
  /** The member came from the choice of plans, which stays open below. */
  fromChoice?: boolean;
  /** Asked before the first page opens. */
  isAwaited?: () => Promise<boolean>;
}

/** Whether the start in progress is that of the chosen plan, and not of another one. */
const isOpening = (root: object) =>
  settings.read(root).initializing && planKey(getOpenPlan()) === planKey(getCurrentSelectedContract(root));

/** If an invitation was accepted just now, the list may not yet say which plan belongs to it. */
async function findPlanOfHelped(store: Store<object>, person: Delegation) {
  const list = await ask(store, login.actions.sendUserContractRequest());
  // The member has signed out meanwhile.
  if (list.ended === 'void') return false;
  const place = getDelegations(store.getState()).findIndex(({ partyId }) => partyId === person.partyId);
  // The invitation was withdrawn: don't open another plan instead, now or at the next try. If a plan was open
  // before, the new list has already selected it again.
  if (place >= 0 || !login.read(store.getState()).lastOpened)
    store.dispatch(login.actions.changeSelectedDelegation(place));
  if (place < 0) NavigationService.returnTo('interstitial');
  return place >= 0;
}

/** Starts the session of the chosen plan and opens its first page. Does nothing if it is already starting. */
export async function openPlan(store: Store<object>, options?: Options) {
  const root = store.getState();
  if (isOpening(root)) return;
  const person = getDelegations(root)[login.read(root).selectedDelegation];
  // Nothing else may be awaited here: open pages would ask for the chosen plan's data in the session of the last one.
  if (person && !person.contractNumber && !(await findPlanOfHelped(store, person))) return;
  const start = await ask(store, settings.actions.initSession());
  if (start.ended === 'void' || (options?.isAwaited && !(await options.isAwaited()))) return;
  openFirstPage(store, options);
}

/** For a plan on the website. The one that was open ends, or the website would know the member by it. */
export function turnToWebPlan({ dispatch }: Store<object>, plan: Contract) {
  NavigationService.leaveOthers();
  dispatch(resetMember('contractChange'));
  dispatch(login.actions.changeSelectedContract(-1));
  turnToPlan(plan);
}

/** Returns to the plan that was open before the member chose another. */
export async function stayWithPlan(store: Store<object>) {
  const { lastOpened, userInterstitialSuccess } = login.read(store.getState());
  if (isPlanOpen(store.getState()) || !lastOpened || !userInterstitialSuccess)
    return NavigationService.goBack();
  const { changeSelectedContract, changeSelectedDelegation } = login.actions;
  const { selectedContract, selectedDelegation } = placeOf(lastOpened, userInterstitialSuccess);
  store.dispatch(
    lastOpened.isHelped
      ? changeSelectedDelegation(selectedDelegation)
      : changeSelectedContract(selectedContract),
  );
  return openPlan(store, { fromChoice: true });
}

const PARAMETERS: Readonly<Record<string, (root: object) => object>> = {
  forceUpdate: () => ({ resetNav: true }),
  webView: root => ({ responseURL: getRXLinkOut(root) || urlConfig.publicSiteURL }),
  WelcomeView: root => {
    const { welcomeURL, welcomeErrorURL } = member.read(root).memberObject;
    return { responseURL: welcomeURL, errorUrl: welcomeErrorURL };
  },
};

/** Opens the page that the start has decided on. The first terms come before it, on the choice of plans. */
export function openFirstPage(store: Store<object>, { fromChoice = false }: Options = {}) {
  const root = store.getState();
  const { loginNavigationRoute: name } = login.read(root);
  if (!name) return;
  // The error page opens above the choice of plans, and can try the same plan again.
  if (!settings.read(root).initialized)
    return NavigationService.navigate('defaultErrorMessage', { fromChoice });
  if (getLacksFirstTerms(root))
    return fromChoice
      ? NavigationService.returnTo('interstitial')
      : NavigationService.replaceWith('interstitial');

  const isRepresentative = fromChoice && isPersonalRepresentative(root);
  const params =
    isRepresentative && getMobileSupportedContracts(root).length
      ? { perRepKey: 'personalRep' }
      : PARAMETERS[name]?.(root);
  // The welcome page for new members has no way on, so the home lies below it. A plan on the web has no home.
  const below = name === 'WelcomeView' ? 'home' : (fromChoice || name === 'webView') && 'interstitial';
  NavigationService.startWith(...(below ? [linkedPage(below)] : []), linkedPage(name, params));
  // A version that no longer works only leads to its update.
  if (isPlanOpen(root) && name !== 'forceUpdate') store.dispatch(settings.actions.enterPlan());
}
