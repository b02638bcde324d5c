import { inTime } from '@/native/inTime';
import type { Contract, InterstitialContextRequest, Language } from '@/services/member/session';
import { setRoute } from '@/services/platform';
import { login } from '@/session/login';
import { hasOnePlan } from '@/session/openedPlan';
import { postContext } from '@/session/postContext';
import { namePlan } from '@/session/refresh';
import { savedFor } from '@/session/savedFor';
import { getWantedLanguage, settings } from '@/session/settings';
import { awaitPlan, planKey, turnToPlan, watchWhose } from '@/session/tokens';
import { resetMember } from '@/slices/actions';
import { forgetLastAnswers } from '@/slices/deviceMemory';
import { ask, DONE, type FlowTools, flow, type Outcome, VOID } from '@/slices/flowMiddleware';
import { writesBelongTo } from '@/slices/openWrites';
import { dashboard } from '../dashboard';
import { getFirstRoute } from '../links/firstRoute';
import { getCaregiverStatus, getCurrentSelectedContract, getHelpedName, getPrimaryUser } from './contracts';
import { member } from './olderMember';
import { isServedByApp, isServedDigitally, isUnder65 } from './planRules';

const ERROR_ROUTE = 'defaultErrorMessage';
/** In milliseconds: how long a start waits until the back end knows which plan is open. */
const PATIENCE = 5000;
const UNKNOWN: Outcome = { ended: 'failed', failure: undefined, isUnanswered: true };

const { actions } = settings;

writesBelongTo(root => [savedFor.read(root).partyId, planKey(getCurrentSelectedContract(root))].join(' '));

/** Tells the back end which plan this session is about. */
function contextRequest(contract: Partial<Contract>, root: object): InterstitialContextRequest {
  const user = getPrimaryUser(root);
  return {
    partyId: user?.loggedInPartyId,
    cipid: user?.cipid,
    app: contract.app,
    principalPartyId: contract.principalPartyId,
    contractNumber: contract.contractNumber,
    currentContract: contract.currentContract ?? contract.contractNumber,
    planId: contract.planId,
    planEffectiveDate: contract.planEffectiveDate,
    principalRole: contract.principalRole ?? user?.role?.[0],
  };
}

/** Starts the session for the chosen contract on its platform, and decides the first route. */
flow(actions.initSession, async (_payload, tools) => {
  const { dispatch, getState } = tools;
  // Clears what the last plan, or a failed start, has left, so that it can't appear under this one.
  const forgetPlan = () => dispatch(resetMember('contractChange'));
  const succeed = () => {
    dispatch(actions.initSessionSuccess());
    return DONE;
  };
  const fail = (): Outcome => {
    forgetPlan();
    // Further requests, such as for a card, concern the plan that is chosen by now.
    turnToPlan(getCurrentSelectedContract(getState()));
    dispatch(login.actions.loginNavigationRoute(ERROR_ROUTE));
    dispatch(actions.initSessionFailure());
    return { ended: 'failed', failure: undefined };
  };

  forgetPlan();
  awaitPlan(undefined);
  const contract = getCurrentSelectedContract(getState());
  turnToPlan(contract);
  // The member may have chosen another plan by the time this one answers.
  const isOver = watchWhose();
  if (!contract?.contractNumber) return fail();
  const isCaregiver = getCaregiverStatus(getState());
  if (!isCaregiver && !isServedByApp(contract)) {
    dispatch(login.actions.loginNavigationRoute('webView'));
    return succeed();
  }

  const digital = isCaregiver || isServedDigitally(contract);
  dispatch(login.actions.changeDigitalPlatform(digital));
  setRoute(digital ? 'digital' : isUnder65(contract) ? 'U65' : 'legacy');
  const request = contextRequest(contract, getState());
  dispatch(login.actions.saveInterstitialContextRequest(request));
  const told = postContext(tools, request);
  const start = () => ask(tools, digital ? actions.digitalInitSession() : actions.legacyInitSession());
  const { userInterstitialSuccess: lists } = login.read(getState());
  const early = lists && hasOnePlan(lists) ? start() : undefined;
  const context = await inTime(told, new Error('late'), PATIENCE).catch(() => UNKNOWN);
  if (context.ended === 'void' || isOver()) return VOID;
  if (context.ended !== 'succeeded') {
    if (context.lacksRight) void forgetLastAnswers();
    if (!context.isUnanswered) return fail();
    // Until the back end knows which plan this is, the pages show what the device has stored of it.
    if (!early) awaitPlan(() => namePlan(tools));
  }

  const outcome = await (early ?? start());
  if (outcome.ended === 'void' || isOver()) return VOID;
  // A new list of plans may have come meanwhile, in another order.
  const isChosen = planKey(getCurrentSelectedContract(getState())) === planKey(contract);
  if (outcome.ended !== 'succeeded' || !isChosen) return fail();
  const { partyId, planId, planName = '' } = contract;
  const name = getHelpedName(getState()) ?? planName;
  dispatch(login.actions.planOpened({ name, isHelped: isCaregiver, partyId, planId }));
  return succeed();
});

type Load = (request: { type: string }) => Promise<Outcome>;

/** The back end words menus, benefits and decisions in the language that it has on record. */
const getLanguageOfPlan = (root: object): Language =>
  dashboard.read(root).config?.flags.isEnglish === false ? 'es' : 'en';

const getLanguageToSpeak = (root: object): Language => getWantedLanguage(root) ?? getLanguageOfPlan(root);

async function loadTexts({ dispatch, getState, isCurrent }: FlowTools, load: Load): Promise<Outcome> {
  const { languagePreference, contentSuccess } = settings.read(getState());
  const language = getLanguageToSpeak(getState());
  const isLoaded = language === contentSuccess?.language;
  const texts = isLoaded ? DONE : await load(actions.contentManagementRequest({ language }));
  if (texts.ended === 'succeeded' && language !== languagePreference && isCurrent())
    dispatch(actions.languagePreferenceSuccess(language));
  // Texts in the wrong language are better than none.
  return contentSuccess ? DONE : texts;
}

/** Loads everything that the platform's first pages need, in parallel, and chooses the first page. */
async function startPlatform(platform: 'digital' | 'legacy', tools: FlowTools, requests: { type: string }[]) {
  const { dispatch, getState, isCurrent } = tools;
  const load: Load = async request => {
    const outcome = await ask(tools, request, { isQuestion: true });
    // A page below may have sent the same request since. The slice keeps only that answer, so wait for it.
    return 'isOvertaken' in outcome && isCurrent() ? load(request) : outcome;
  };
  const loadAll = async () =>
    (await Promise.all(requests.map(load))).find(({ ended }) => ended !== 'succeeded') ?? DONE;
  const start = async () => {
    const outcome = await loadAll();
    const language = getLanguageToSpeak(getState());
    if (outcome.ended !== 'succeeded' || language === getLanguageOfPlan(getState())) return outcome;
    const told = await load(actions.languagePreferenceRequest({ language }));
    // Menus in the wrong language are better than none.
    return told.ended === 'succeeded' ? loadAll() : outcome;
  };
  const started = await start();
  const outcome = started.ended === 'succeeded' ? await loadTexts(tools, load) : started;
  if (!isCurrent()) return VOID;
  if (outcome.ended !== 'succeeded') {
    dispatch(actions[`${platform}InitSessionFailure`]());
    return outcome;
  }
  dispatch(login.actions.loginNavigationRoute(getFirstRoute(getState())));
  dispatch(actions[`${platform}InitSessionSuccess`]());
  return DONE;
}

flow(actions.digitalInitSession, (_payload, tools) =>
  startPlatform('digital', tools, [
    dashboard.actions.getConfigRequest(),
    ...(getCaregiverStatus(tools.getState()) ? [dashboard.actions.getDelegateConfigRequest()] : []),
  ]),
);

flow(actions.legacyInitSession, (_payload, tools) =>
  startPlatform('legacy', tools, [dashboard.actions.getConfigRequest(), member.actions.memberRequest()]),
);
