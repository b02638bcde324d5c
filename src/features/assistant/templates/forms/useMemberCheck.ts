import { useStore } from 'react-redux';
import type { MemberCheck } from '@/services/member/chat';
import { ask } from '@/slices/flowMiddleware';
import type { GuestPayMember } from '../../calls/chatCalls';
import { chatBot } from '../../state';

/** The member, or why there is none: the service knows nobody like that, or it did not answer. */
type Found = { member: GuestPayMember } | { isUnknown: boolean };

/** The service answers with a code of its own where it doesn't know a member, and with a sentence after a failure. */
const isCode = (reason: unknown) => !String(reason).startsWith('Oops!');

export function useMemberCheck() {
  const store = useStore<object>();
  return async (check: MemberCheck): Promise<Found> => {
    let found: Found = { isUnknown: false };
    const request = chatBot.actions.actionChatBotMemberValidateRequest({
      ...check,
      onSuccess: member => {
        found = { member };
      },
      onFailure: reason => {
        found = { isUnknown: isCode(reason) };
      },
    });
    await ask(store, request);
    return found;
  };
}
