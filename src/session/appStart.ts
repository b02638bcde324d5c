import { type FlowTools, flow, type Outcome } from '@/framework/slices/flowMiddleware';
import type { Contract, InterstitialContextRequest } from '@/services/member/session';
import { setRoute } from '@/services/route';
import { getCurrentSelectedContract, getPrimaryUser, isServedDigitally } from './contracts';
import { dashboard } from './dashboard';
import { login } from './login';
import { settings } from './settings';

const ERROR_ROUTE = 'defaultErrorMessage';

const { actions } = settings;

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
    principalRole: contract.principalRole ?? user?.role[0],
  };
}

const ask = async ({ dispatch }: FlowTools, action: { type: string }) => (await dispatch(action)) as Outcome;

/** Starts the session of the chosen contract on the platform that serves it, and decides the first route. */
flow(actions.initSession, async (_payload, tools) => {
  const { dispatch, getState } = tools;
  const contract = getCurrentSelectedContract(getState());
  const fail = () => {
    dispatch(login.actions.loginNavigationRoute(ERROR_ROUTE));
    dispatch(actions.initSessionFailure(undefined));
    return { ended: 'failed', failure: undefined } as const;
  };
  if (!contract) return fail();

  const digital = isServedDigitally(contract);
  dispatch(login.actions.changeDigitalPlatform(digital));
  setRoute(digital ? 'digital' : 'legacy');
  const context = await ask(
    tools,
    login.actions.setInterstitialContext(contextRequest(contract, getState())),
  );
  if (context.ended === 'void') return context;
  if (context.ended !== 'succeeded') return fail();
  // The older platform answers the context request only while the route says so.
  if (!digital && contract.segment?.toLowerCase().includes('under 65')) setRoute('U65');

  const start = await ask(tools, digital ? actions.digitalInitSession() : actions.legacyInitSession());
  if (start.ended === 'void') return start;
  if (start.ended !== 'succeeded') return fail();
  dispatch(actions.initSessionSuccess(undefined));
  return { ended: 'succeeded', answer: undefined };
});

flow(actions.digitalInitSession, async (_payload, tools) => {
  const { dispatch } = tools;
  const configuration = await ask(tools, dashboard.actions.getConfigRequest());
  if (configuration.ended === 'void') return configuration;
  if (configuration.ended !== 'succeeded') {
    dispatch(actions.digitalInitSessionFailure(undefined));
    return configuration;
  }
  dispatch(login.actions.loginNavigationRoute('home'));
  dispatch(actions.digitalInitSessionSuccess(undefined));
  return configuration;
});
