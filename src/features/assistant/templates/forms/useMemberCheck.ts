import { useStore } from 'react-redux';
import type { MemberCheck } from '@/services/member/chat';
import { ask } from '@/slices/flowMiddleware';
import type { GuestPayMember } from '../../calls/chatCalls';
import { chatBot } from '../../state';

/** The member found, or why there is none: either the service doesn't know them, or it didn't answer. */
type Found = { member: GuestPayMember } | { isUnknown: boolean };

/** The service sends a code if it doesn't know the member, and a sentence after a failure. */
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
