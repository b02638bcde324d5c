import type { UnknownAction } from 'redux';
import { noteFailure } from '@/services/failedRequest';
import { sessionOperations } from '@/services/member/session';
import { NO_RIGHT, NOT_SENT, type ServiceResponse } from '@/services/response';
import {
  answerForbidden,
  changeDelegatePermissionStatus,
  changeServiceError,
  memberWrote,
  requestEnded,
} from './actions';
import { failureOf, mayBeDone, passes, resultOf } from './answers';
import type { Call } from './call';
import type { CallTools, Flow, Outcome, Send } from './flowMiddleware';
import { lastAnswer } from './lastAnswers';
import type { Slice } from './makeSlice';
import { noteOrigin } from './origins';

const isLost = ({ problem }: ServiceResponse) =>
  problem === 'NETWORK_ERROR' || problem === 'CONNECTION_ERROR';

/** Runs a call as its row describes: sends it, retries, judges the answer and updates the slices. */
export function callFlow(call: Call, { typeOf }: Slice): Flow<CallTools> {
  const runsAlone = !call.writes && !call.sideBySide;

  return async (payload, { send, dispatch, getState, isCurrent, isNewest, options }) => {
    const operation = typeof call.service === 'function' ? call.service(payload) : call.service;
    const request = call.sends ? call.sends(payload, getState()) : payload;
    const sendOnce = () => (operation ? send(operation, request, options) : Promise.resolve(NOT_SENT));

    const isWorthAnother = (response: ServiceResponse) =>
      call.retries?.when(response) || (options?.isQuestion && isLost(response));
    const sendUntilHeard = async () => {
      let response = await sendOnce();
      // No retries once the run was cancelled or the member has left.
      for (let left = call.retries?.times ?? 1; left > 0 && isWorthAnother(response) && isCurrent(); left--)
        response = await sendOnce();
      return response;
    };

    const settle = (response: ServiceResponse<any>, since?: number): Outcome => {
      if (!isCurrent()) return { ended: 'void' };
      if (call.writes) dispatch(memberWrote());

      const isOvertaken = runsAlone && !isNewest();
      const overtaken = isOvertaken ? ({ isOvertaken } as const) : undefined;
      const tell = (actions: readonly UnknownAction[] = []) => {
        if (!isOvertaken) for (const action of actions) dispatch(action);
      };
      const report = () => call.reports && reportFailure(send, call.reports, response.transactionId);

      if (call.delegates && response.status === NO_RIGHT) {
        tell([changeDelegatePermissionStatus('451'), requestEnded(typeOf(call.request))]);
        if (call.delegates === 'reported') report();
        return { ended: 'refused', failure: undefined, ...overtaken };
      }
      if (passes(call, response)) {
        const answer = resultOf(call, response, payload);
        noteOrigin(answer, payload, since);
        tell(call.before?.(answer, payload, getState()));
        tell([{ type: typeOf(call.success), payload: answer }]);
        tell(call.after?.(answer, payload, getState()));
        return { ended: 'succeeded', answer, ...overtaken };
      }
      noteFailure(response.transactionId);
      const failure = failureOf(call, response, getState());
      const lacksRight = response.status === NO_RIGHT;
      // The member may no longer see the answer that the device had kept either.
      if (lacksRight && call.stays) tell([answerForbidden(typeOf(call.request))]);
      if (call.raisesServiceError) tell([changeServiceError(failure)]);
      tell([{ type: typeOf(call.failure), payload: failure }]);
      report();
      const isUnanswered = response.problem !== NOT_SENT.problem && mayBeDone(call, response);
      const why = { isUnanswered, lacksRight };
      return { ended: 'failed', failure, ...why, ...overtaken };
    };

    if (!call.stays) return settle(await sendUntilHeard());
    const last = lastAnswer(call.stays, [typeOf(call.request), payload], getState());
    return last.unlessAnswered(sendUntilHeard(), settle);
  };
}

/** Reports a failed call to the back end's log. It doesn't matter whether the report arrives. */
function reportFailure(send: Send, message: string, transaction?: string) {
  void send(sessionOperations.postLog, {
    severityLevel: 'info',
    sourceSystem: 'mobile',
    transaction,
    report: { message },
  });
}
