import { type Operation, operationsOf } from './operation';

const { post } = operationsOf('cardProcessor');

interface WithKey {
  /** The plan's publishable key for the account that is paid. */
  key: string;
}

export interface CardTokenRequest extends WithKey {
  /** The name of the card's holder. */
  name: string;
  number: string;
  expMonth: number;
  expYear: number;
  cvc: string;
  country: 'us';
  currency: 'usd';
}

export interface BankTokenRequest extends WithKey {
  accountNumber: string;
  routingNumber: string;
  accountHolderName: string;
  accountHolderType: 'individual';
  /** "Checking" or "Savings" */
  bankType?: string;
  countryCode: 'us';
  currency: 'usd';
}

/** Stands for a card or an account. Its holder can charge that, but never learns the number. */
export interface CardToken {
  /** Contains "tok". */
  id: string;
  fundingType: string;
  brand: string;
  last4: string;
}

export interface BankToken {
  id: string;
  bankName: string;
  last4: string;
}

/**
 * The company that charges cards and bank accounts. If the build doesn't name its address, the plan's own server
 * gets these requests, and has to pass them on.
 */
export const cardProcessorOperations = {
  createCardToken: post<CardTokenRequest, CardToken>('/tokens/card', 'request'),
  createBankToken: post<BankTokenRequest, BankToken>('/tokens/bankAccount', 'request'),
} satisfies Record<string, Operation>;
