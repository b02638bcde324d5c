import { eachSent } from '../fields';
import { type Operation, operationsOf } from '../operation';

const { post } = operationsOf('member');

/** Accepts a member's invitation to act for them. */
interface DelegateLink {
  appId: string;
  source: string;
  delegatePartyId?: string;
  invitingMemberEmailAddress: string;
  invitingMemberFirstName: string;
  invitingMemberLastName: string;
  invitingMemberNumber: string;
  invitingMemberPartyId?: string;
}

export interface LinkAnswer {
  responseCode: string;
  responseDescription?: string;
}

export const delegateOperations = {
  linkMemberToDelegate: post<DelegateLink, LinkAnswer>('/delegate/linkMember?{tx}', {
    ...eachSent<DelegateLink>(
      'appId',
      'source',
      'delegatePartyId',
      'invitingMemberEmailAddress',
      'invitingMemberFirstName',
      'invitingMemberLastName',
      'invitingMemberNumber',
      'invitingMemberPartyId',
    ),
    transactionId: '12345',
  }),
} satisfies Record<string, Operation>;
