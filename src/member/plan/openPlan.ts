import type { Store } from 'redux';
import { linkedPage, NavigationService } from '@/navigation/NavigationService';
import type { Contract } from '@/services/member/session';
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
  /** The page was reached from the choice of plans, which stays under it. */
  fromChoice?: boolean;
}

/** Whether the start that runs is that of the chosen plan, and not of another one that doesn't open. */
const isOpening = (root: object) =>
  settings.read(root).initializing && planKey(getOpenPlan()) === planKey(getCurrentSelectedContract(root));

/** The list may not know yet which plan comes with an invitation that was accepted a moment ago. */
async function findPlanOfHelped(store: Store<object>) {
  const person = getDelegations(store.getState())[login.read(store.getState()).selectedDelegation];
  if (!person || person.contractNumber) return true;
  const list = await ask(store, login.actions.sendUserContractRequest());
  // The member has signed out meanwhile.
  if (list.ended === 'void') return false;
  const place = getDelegations(store.getState()).findIndex(({ partyId }) => partyId === person.partyId);
  // They have taken their invitation back: no other plan opens in its place, nor at the next try. The list has chosen the
  // last open one again, if there was one.
  if (place >= 0 || !login.read(store.getState()).lastOpened)
    store.dispatch(login.actions.changeSelectedDelegation(place));
  if (place < 0) NavigationService.returnTo('interstitial');
  return place >= 0;
}

/** Starts the session of the chosen plan and opens its first page. A start that already runs is enough. */
export async function openPlan(store: Store<object>, options?: Options) {
  if (isOpening(store.getState())) return;
  if (!(await findPlanOfHelped(store))) return;
  const start = await ask(store, settings.actions.initSession());
  if (start.ended !== 'void') openFirstPage(store, options);
}

/** A plan that opens on the website. The one that was open ends: the member would be known there by it. */
export function turnToWebPlan({ dispatch }: Store<object>, plan: Contract) {
  NavigationService.leaveOthers();
  dispatch(resetMember('contractChange'));
  dispatch(login.actions.changeSelectedContract(-1));
  turnToPlan(plan);
}

/** Back to the plan that was open before the choice of another. */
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

/** Opens the page that the start has chosen. First terms come before it: the choice of plans shows them. */
export function openFirstPage(store: Store<object>, { fromChoice = false }: Options = {}) {
  const root = store.getState();
  const { loginNavigationRoute: name } = login.read(root);
  if (!name) return;
  // It opens above the choice of plans, and tries the same plan again.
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
  // The page that greets new members has no way on of its own: going back leads home. A plan on the web has no home.
  const below = name === 'WelcomeView' ? 'home' : (fromChoice || name === 'webView') && 'interstitial';
  NavigationService.startWith(...(below ? [linkedPage(below)] : []), linkedPage(name, params));
  // A version that no longer works leads nowhere but to the next one.
  if (isPlanOpen(root) && name !== 'forceUpdate') store.dispatch(settings.actions.enterPlan());
}
