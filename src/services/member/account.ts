import { type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';

const { get } = operationsOf('member');

export interface MemberAddress {
  type?: string;
  addressLine1?: string;
  addressLine2?: string;
  city?: string;
  state?: string;
  postalCode?: string;
  countyCode?: string;
  countyName?: string;
}

/** A phone number or an e-mail address. */
export interface MemberContact {
  type: string;
  value?: string;
  verified?: boolean;
}

interface MemberAccount {
  addresses?: MemberAddress[];
  contacts?: MemberContact[];
}

export const accountOperations = {
  getMyAccount: get<{ partyId?: string }, Envelope<MemberAccount>>(
    '/accountmanagement/member?{tx}[&partyId={partyId}]',
  ),
} satisfies Record<string, Operation>;
