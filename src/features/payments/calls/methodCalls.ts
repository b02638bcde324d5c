import { dashboard } from '@/member/dashboard';
import { paymentFailure } from '@/member/payments/paymentFailure';
import {
  type AccountBalanceRequest,
  type PaymentMethodChange,
  paymentOperations,
  type SavedPaymentMethod,
  type SavePaymentMethodRequest,
} from '@/services/member/payments';
import type { Envelope, ServiceResponse } from '@/services/response';
import type { Call } from '@/slices/call';
import { confirmedBy, isAnswered, requestOf } from './outcomes';

const paymentMethodsRequest = requestOf<AccountBalanceRequest>('paymentMethodsRequest');
const savePaymentMethodTempValue = requestOf<string>('savePaymentMethodTempValue');

const reload = (_answer: unknown, { accountConfigId, contractId }: PaymentMethodChange) => [
  paymentMethodsRequest({ accountConfigId, contractId }),
];

/** Some plans need to know at which account the cards are saved. Pages for all plans ask for that of the first one. */
function withAccount(request: AccountBalanceRequest, root: object): AccountBalanceRequest {
  const plans = dashboard.read(root).accountBalanceSuccess?.planDetails ?? [];
  const plan = plans.find(({ contractId }) => contractId === request.contractId) ?? plans[0];
  return { ...request, accountConfigId: request.accountConfigId || plan?.accountConfigId };
}

/** The plan's code for a payment method that it refused. */
const NOT_TAKEN = 6015;

type SaveAnswer = Envelope<SavedPaymentMethod | null> | null;

export const methodCalls = {
  paymentMethods: {
    request: 'paymentMethodsRequest',
    success: 'paymentMethodsSuccess',
    failure: 'paymentMethodsFailure',
    keys: ['paymentMethodsFetching', 'paymentMethodsData', 'paymentMethodsError', 'paymentMethodsAsked'],
    service: paymentOperations.getPaymentMethods,
    sends: withAccount,
    passes: response => isAnswered(response) && Array.isArray(response.data?.data?.PaymentMethodResponses),
    gives: 'innerData',
    fails: paymentFailure,
    retries: { times: 2, when: response => isAnswered(response) && !response.data?.data },
  },
  savePaymentMethod: {
    request: 'savePaymentMethodRequest',
    success: 'savePaymentMethodSuccess',
    failure: 'savePaymentMethodFailure',
    keys: ['savePaymentMethodFetching', 'savedPaymentMethodData', 'savePaymentMethodError'],
    service: paymentOperations.savePaymentMethod,
    fails: (response: ServiceResponse<SaveAnswer>, root: object) => ({
      ...paymentFailure(response, root),
      savePaymentMethodError: response.data?.data?.data?.message ?? 'No Data',
    }),
    writes: 'adds',
    shownBy: 'paymentMethodsSuccess',
    after: (answer: SaveAnswer, { accountConfigId, contractId }: SavePaymentMethodRequest) => [
      ...(answer?.data?.fixedRuleCode === NOT_TAKEN ? [] : [savePaymentMethodTempValue('Valid')]),
      paymentMethodsRequest({ accountConfigId, contractId }),
    ],
  },
} as const satisfies Record<string, Call>;

/** The settings read the results of these calls together with the scheduled payments. */
export const methodChangeCalls = {
  updatePayments: {
    request: 'updatePaymentsRequest',
    success: 'updatePaymentsSuccess',
    failure: 'updatePaymentsFailure',
    keys: ['updatePaymentsFetching', 'updatePaymentData', 'updatePaymentsError'],
    service: paymentOperations.updatePaymentMethod,
    ...confirmedBy('updated'),
    after: reload,
  },
  deletePayments: {
    request: 'deletePaymentsRequest',
    success: 'deletePaymentsSuccess',
    failure: 'deletePaymentsFailure',
    keys: ['deletePaymentsFetching', 'deletePaymentData', 'deletedPaymentsError'],
    service: paymentOperations.deletePayments,
    ...confirmedBy('canceled'),
    after: reload,
  },
} as const satisfies Record<string, Call>;
