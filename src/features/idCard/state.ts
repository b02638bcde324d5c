import { accountOperations } from '@/services/member/account';
import { type CardByMailAnswer, idCardOperations } from '@/services/member/idCard';
import type { AnswerOf } from '@/services/operation';
import type { ServiceResponse } from '@/services/response';
import { standardFailure } from '@/slices/answers';
import { makeSlice } from '@/slices/makeSlice';

const withoutWords = (response: ServiceResponse) => standardFailure(response, '');

/** An order can be refused in an otherwise successful response. */
const isRefusal = ({ data }: ServiceResponse<CardByMailAnswer>) =>
  data?.responseCode === -1 || data?.responseCode === -2;

type Account = AnswerOf<typeof accountOperations.getMyAccount> | null;
const addressesIn = (account: Account) => JSON.stringify(account?.data?.addresses);

/** If the account has a new address, the cards are loaded again, because some contain it. */
function withAccount(account: Account, held: { addressResponse: Account; moves: number }) {
  const { addressResponse: before, moves } = held;
  const hasMoved = before !== null && addressesIn(before) !== addressesIn(account);
  return { addressResponse: account, ...(hasMoved && { idCards: null, moves: moves + 1 }) };
}

/** At a counter, nobody should have to wait for a newer version of a card that is already stored. */
const AT_ONCE = { patience: 0 };

/** The member's ID cards, and the calls for them. */
export const idCard = makeSlice(
  'idCard',
  {
    state: {
      /** How often the address has changed since the cards were loaded. */
      moves: 0,
    },
    calls: {
      getInit: {
        request: 'idCardInitRequest',
        success: 'idCardInitSuccess',
        failure: 'idCardInitFailure',
        keys: ['idCardInitFetching', 'idCardInit', null],
        service: idCardOperations.getInit,
        fails: withoutWords,
        raisesServiceError: true,
      },
      getIdCard: {
        request: 'idCardRequest',
        success: 'idCardSuccess',
        failure: 'idCardFailure',
        keys: ['idCardFetching', 'idCards', 'error'],
        service: idCardOperations.getIdCard,
        stays: AT_ONCE,
        passes: 'ok+innerData',
        gives: 'innerData',
        fails: withoutWords,
        raisesServiceError: true,
      },
      getVirtualCard: {
        request: 'virtualCardRequest',
        success: 'virtualCardSuccess',
        failure: 'virtualCardFailure',
        keys: ['fetching', 'virtualCard', null],
        service: idCardOperations.getVirtualCard,
        stays: AT_ONCE,
        gives: 'innerData',
        fails: withoutWords,
        raisesServiceError: true,
      },
      getMailingAddress: {
        request: 'mailingAddressRequest',
        success: 'mailingAddressSuccess',
        failure: 'mailingAddressFailure',
        keys: ['mailingAddressFetching', 'addressResponse', 'mailingAddressError'],
        service: accountOperations.getMyAccount,
        passes: 'ok+innerData',
        fails: withoutWords,
        raisesServiceError: true,
      },
      getPhysician: {
        request: 'pcpRequestCard',
        success: 'pcpSuccess',
        failure: 'pcpFailure',
        keys: [null, 'pcp', null],
        service: idCardOperations.getHMO,
      },
      getIdCardByMail: {
        request: 'idCardByMailRequest',
        success: 'idCardByMailSuccess',
        failure: 'idCardByMailFailure',
        keys: ['idCardByMailFetching', 'idCardByMail', 'idCardByMailError'],
        service: idCardOperations.getIdCardByMail,
        writes: 'adds',
        fails: (response: ServiceResponse<CardByMailAnswer>) =>
          isRefusal(response) ? response.data : standardFailure(response),
        raisesServiceError: true,
      },
      downloadIDCard: {
        request: 'downloadIDRequest',
        success: 'downloadIDSuccess',
        failure: 'downloadIDFailure',
        keys: ['downloadIDFetching', 'downloadIDSuccess', 'downloadIDFailure'],
        service: idCardOperations.downloadIDCards,
      },
      createPass: {
        request: 'idCardPassRequest',
        success: 'idCardPassSuccess',
        failure: 'idCardPassFailure',
        keys: [null, null, null],
        service: idCardOperations.createPass,
        writes: 'sets',
      },
    },
    shared: ['actionMyAccountSuccess'],
  },
  {
    actionMyAccountSuccess: withAccount,
  },
);
