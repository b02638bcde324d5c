import { paymentFailure } from '@/member/payments/paymentFailure';
import { paymentHistoryOperations, type ScheduleRemoval } from '@/services/member/paymentHistory';
import {
  type AccountBalanceRequest,
  type AutopayRequest,
  paymentOperations,
} from '@/services/member/payments';
import { type AutopayUpdate, paymentScheduleOperations } from '@/services/older/payments';
import type { Call } from '@/slices/call';
import { confirmedBy, requestOf } from './outcomes';

const accountBalanceRequest = requestOf<AccountBalanceRequest>('accountBalanceRequest');
const schedulePaymentHistoryRequest = requestOf('schedulePaymentHistoryRequest');
const getApoRequest = requestOf<AccountBalanceRequest>('getApoRequest');
const changeAutoPayEmail = requestOf<string | null>('changeAutoPayEmail');
const autoPayMethod = requestOf<object | null>('autoPayMethod');

const autopayOf = ({ contractId, accountConfigId }: AccountBalanceRequest) =>
  getApoRequest({ contractId, accountConfigId });

const reloadBalance = () => [accountBalanceRequest({})];

export const autopayCalls = {
  getApo: {
    request: 'getApoRequest',
    success: 'getApoSuccess',
    failure: 'getApoFailure',
    keys: ['getApoFetching', 'getApoData', 'getApoError'],
    service: paymentOperations.getApo,
    passes: '200',
    gives: 'innerData',
    fails: paymentFailure,
  },
  saveApo: {
    request: 'saveApoRequest',
    success: 'saveApoSuccess',
    failure: 'saveApoFailure',
    keys: ['saveApoFetching', 'saveApoData', 'saveApoError'],
    service: paymentOperations.saveApo,
    ...confirmedBy('created'),
    before: reloadBalance,
    after: (_answer, autopay: AutopayRequest) => [autopayOf(autopay), schedulePaymentHistoryRequest()],
  },
  updateApo: {
    request: 'updateApoRequest',
    success: 'updateApoSuccess',
    failure: 'updateApoFailure',
    keys: ['updateApoFetching', 'updateApoData', 'updateApoError'],
    service: paymentScheduleOperations.updateApo,
    ...confirmedBy('updated'),
    after: (_answer, { suspendAPO, ...autopay }: AutopayUpdate) => [
      ...((suspendAPO ?? null) === null ? [] : [schedulePaymentHistoryRequest()]),
      autopayOf(autopay),
    ],
  },
  deletePaymentApo: {
    request: 'deletePaymentApoRequest',
    success: 'deletePaymentApoSuccess',
    failure: 'deletePaymentApoFailure',
    keys: ['deletePaymentApoFetching', 'deleteApoData', 'deletedPaymentApoError'],
    service: paymentHistoryOperations.deletePaymentSchedule,
    ...confirmedBy('canceled'),
    before: reloadBalance,
    after: (_answer, removal: ScheduleRemoval) => [
      schedulePaymentHistoryRequest(),
      ...(removal.source === 'auto'
        ? [autopayOf(removal), changeAutoPayEmail(null), autoPayMethod(null)]
        : []),
    ],
  },
} as const satisfies Record<string, Call>;
