import { deviceRecord } from '@/native/device/device';
import { makeSend } from '@/services/client';
import { getOnlyTransactionId } from '@/services/transaction';
import { BACK_ENDS } from '@/services/urlConfig';
import { getOpenPlan, tokenFor } from './tokens';

const originOf = (address: string) => new URL(address).origin;

const TRUSTED = new Set(
  Object.values(BACK_ENDS).flatMap(({ address, getsToken }) => (getsToken ? originOf(address) : [])),
);

/** Asks any back end in the member's name. */
export const makeMemberClient = (options?: { fetch?: typeof fetch }) =>
  makeSend({
    addressOf: backEnd => BACK_ENDS[backEnd].address,
    headersOf: (backEnd, address): Record<string, string> => {
      // A back end may name another company's address, which with the token could act as the member.
      const token = TRUSTED.has(originOf(address)) && tokenFor(backEnd);
      const { contractNumber, principalPartyId } = (token && getOpenPlan()) || {};
      return {
        ...(backEnd === 'registration' && { SOURCE_SYSTEM: 'mobile' }),
        ...(token && { Authorization: `Bearer ${token}` }),
        ...(contractNumber && { 'Contract-Number': contractNumber }),
        ...(principalPartyId && { 'Principal-Party': principalPartyId }),
      };
    },
    context: () => ({ device: deviceRecord, newTransactionId: getOnlyTransactionId }),
    ...options,
  });
