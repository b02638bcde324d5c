import type { BankToken, CardToken } from '@/services/cardProcessor';
import type { PaymentMethodRecord, PaymentMethods } from '@/services/member/payments';
import type { PaymentsTexts } from '@/texts/payments';

type MethodOfContract = PaymentMethodRecord & { contractId: string };

const methodsByContract = (answer?: PaymentMethods | null) => answer?.PaymentMethodResponses?.[0] ?? {};

/** The saved cards and accounts of one contract. */
export const methodsOf = (
  answer: PaymentMethods | null | undefined,
  contractId = '',
): PaymentMethodRecord[] => methodsByContract(answer)[contractId] ?? [];

/** The saved payment methods of all contracts, with one list for each. */
export const mergePaymentMethods = (answer?: PaymentMethods | null): MethodOfContract[][] =>
  Object.entries(methodsByContract(answer)).map(([contractId, methods]) =>
    (methods ?? [])
      .map(method => ({ ...method, contractId }))
      .sort((one, other) =>
        (other.paymentMethodDisplayName ?? '').localeCompare(one.paymentMethodDisplayName ?? ''),
      ),
  );

const capitalizeString = (text = '') => text.toLowerCase().replace(/(^|\s)\S/g, first => first.toUpperCase());

const FUNDING = ['credit', 'debit', 'prepaid'] as const;

type MethodTexts = Pick<PaymentsTexts, 'bankAccount' | 'schedulePaymentEndingIn' | 'paymentMethodExpDt'> &
  Partial<Pick<PaymentsTexts, (typeof FUNDING)[number]>>;

/** "Credit - Visa ending in 1111", or "Bank account - Calvera Savings Bank ending in 6789". */
export function buildMethodName(
  method: Partial<PaymentMethodRecord> | null | undefined,
  texts: MethodTexts,
  { appendExpirationDate = false } = {},
): string {
  if (!method) return '';
  const { bankName, fundingType, brand, paymentMethod = '', lastFour } = method;
  const funding = FUNDING.find(known => known === fundingType?.toLowerCase());
  const kind = fundingType ? `${(funding && texts[funding]) ?? capitalizeString(fundingType)} -` : '';
  const first = bankName
    ? `${texts.bankAccount} - ${capitalizeString(bankName)}`
    : `${kind} ${brand ?? paymentMethod}`.trimStart();
  const name = `${first} ${lastFour ? `${texts.schedulePaymentEndingIn} ${lastFour}` : ''}`;
  const expiry = method.expirationDt || method.cardExpirationDate;
  return appendExpirationDate && expiry ? `${name} | ${texts.paymentMethodExpDt} ${expiry}` : name;
}

/** The payment methods as options with their names. */
export const methodOptions = (methods: readonly PaymentMethodRecord[], texts: MethodTexts) =>
  methods.map(method => ({ value: method.paymentMethodId, label: buildMethodName(method, texts) }));

/** A card or account for single use, which is identified by its token. */
export function oneTimeMethod(token: CardToken | BankToken): PaymentMethodRecord {
  const isCard = 'brand' in token;
  const names = isCard ? [capitalizeString(token.fundingType), token.brand] : [token.bankName];
  return {
    paymentMethodId: token.id,
    paymentMethodDisplayName: [...names, token.last4].join(' - '),
    lastFour: token.last4,
    ...(isCard ? { brand: token.brand, fundingType: token.fundingType } : { bankName: token.bankName }),
  };
}

/** The payment methods that a form offers, and the one that is initially selected. */
export function methodChoices({
  saved,
  oneTime,
  chosenId,
  scheduledId,
}: {
  saved: readonly PaymentMethodRecord[];
  oneTime?: readonly PaymentMethodRecord[] | null;
  /** The member's earlier choice. */
  chosenId?: string;
  /** The current method of the scheduled payment that is being changed, or of autopay. */
  scheduledId?: string;
}) {
  const choices = [...saved, ...(oneTime ?? [])];
  const byId = (id?: string) => choices.find(({ paymentMethodId }) => paymentMethodId === id);
  const preferred = saved.filter(({ priority }) => priority).at(-1);
  return { choices, chosen: byId(chosenId) ?? oneTime?.at(-1) ?? byId(scheduledId) ?? preferred ?? null };
}
