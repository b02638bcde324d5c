import type { UnknownAction } from 'redux';

export interface PayloadAction<Payload = unknown> extends UnknownAction {
  type: string;
  payload: Payload;
}

/** What a request brings, and how it fails. Neither is ever set: they carry the types to whoever asks. */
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

/** Creators of one name make one action, whichever slice shares them: it reaches them all. */
export const actionType = (creator: string) => creator.replace(/([a-z0-9])([A-Z])/g, '$1_$2').toUpperCase();

export const creatorOf = <Payload>(type: string) =>
  Object.assign((payload?: Payload) => ({ type, payload }), { type }) as unknown as Creator<Payload>;

/** Empties every slice that holds a member's data: at sign-out, at an account switch, at a change of contract. */
export const resetMember = creatorOf<'signOut' | 'accountSwitch' | 'contractChange'>('RESET_MEMBER');

/** Ends the runs of a flow, lets them rest, or lets them go on: the payload is the type of its request action. */
export const flowEnded = creatorOf<string>('FLOW_ENDED');
export const flowPaused = creatorOf<string>('FLOW_PAUSED');
export const flowResumed = creatorOf<string>('FLOW_RESUMED');

/** Ends the loader of a call whose answer will not come: the payload is the type of its request action. */
export const requestEnded = creatorOf<string>('REQUEST_ENDED');

/** Forgets the answer to a call that may no longer be seen: the payload is the type of its request action. */
export const answerForbidden = creatorOf<string>('ANSWER_FORBIDDEN');

/** The member has changed something: what pages hold of them may be out of date. */
export const memberWrote = creatorOf<undefined>('MEMBER_WROTE');

/** Another language is spoken: what the plan has worded for pages is read again when they open. */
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

/** Whether each slice that declares this action hears it. */
export const isForAll = (type: string) => FOR_ALL.some(creator => creator.type === type);
