import type { UnknownAction } from 'redux';

export interface PayloadAction<Payload = unknown> extends UnknownAction {
  type: string;
  payload: Payload;
}

/** The types of a request's answer and failure. Neither is ever set: they only carry types to the caller. */
export interface Brings<Answer, Failure> {
  readonly brings?: Answer;
  readonly failsWith?: Failure;
}

export interface Creator<Payload = any, Answer = unknown, Failure = unknown> {
  (
    ...payload: undefined extends Payload ? [payload?: Payload] : [payload: Payload]
  ): PayloadAction<Payload> & Brings<Answer, Failure>;
  readonly type: string;
}

/** A creator name gives the same action type in every slice, so it reaches all slices that share it. */
export const actionType = (creator: string) => creator.replace(/([a-z0-9])([A-Z])/g, '$1_$2').toUpperCase();

export const creatorOf = <Payload>(type: string) =>
  Object.assign((payload?: Payload) => ({ type, payload }), { type }) as unknown as Creator<Payload>;

/** Empties every slice that holds a member's data: at sign-out, an account switch or a change of contract. */
export const resetMember = creatorOf<'signOut' | 'accountSwitch' | 'contractChange'>('RESET_MEMBER');

/** Ends, pauses or resumes the runs of a flow: the payload is the type of its request action. */
export const flowEnded = creatorOf<string>('FLOW_ENDED');
export const flowPaused = creatorOf<string>('FLOW_PAUSED');
export const flowResumed = creatorOf<string>('FLOW_RESUMED');

/** Clears the loading flag of a call that will get no answer: the payload is its request action's type. */
export const requestEnded = creatorOf<string>('REQUEST_ENDED');

/** Clears an answer that the member may no longer see: the payload is the type of its request action. */
export const answerForbidden = creatorOf<string>('ANSWER_FORBIDDEN');

/** What the device had stored of a slice when the app last closed. */
export const stateRestored = creatorOf<{ slice: string; values: Readonly<Record<string, unknown>> }>(
  'STATE_RESTORED',
);

/** The member has changed something, so what pages hold about them may be out of date. */
export const memberWrote = creatorOf<undefined>('MEMBER_WROTE');

/** The language has changed: texts that the plan words for pages are fetched again when those pages open. */
export const languageTurned = creatorOf<undefined>('LANGUAGE_TURNED');

export const changeServiceError = creatorOf<unknown>('CHANGE_SERVICE_ERROR');
export const changeDelegatePermissionStatus = creatorOf<'451' | null>('CHANGE_DELEGATE_PERMISSION_STATUS');
/** Closes whatever a feature has open over its page. */
export const changeOverlayVisible = creatorOf<boolean>('CHANGE_OVERLAY_VISIBLE');

const FOR_ALL = [
  resetMember,
  memberWrote,
  languageTurned,
  changeServiceError,
  changeDelegatePermissionStatus,
  changeOverlayVisible,
];

/** Whether every slice that declares this action receives it. */
export const isForAll = (type: string) => FOR_ALL.some(creator => creator.type === type);
