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

export const accountOperations = {
  getMyAccount: get<{ partyId?: string }, Envelope<{ addresses?: MemberAddress[] }>>(
    '/accountmanagement/member?{tx}[&partyId={partyId}]',
  ),
} satisfies Record<string, Operation>;
