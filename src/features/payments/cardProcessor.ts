import { digitsOf } from '@/format/digits';
import { endingInSilence } from '@/native/files/silence';
import {
  type BankToken,
  type BankTokenRequest,
  type CardToken,
  type CardTokenRequest,
  cardProcessorOperations,
} from '@/services/cardProcessor';
import type { Operation } from '@/services/operation';
import { urlConfig } from '@/services/urlConfig';
import { type BankForm, type CardForm, readExpiry } from './rules/methodForm';

/** A token, or the processor's code for the reason why there is none. Without a code, there was no answer. */
export type TokenAnswer<Token> = { token: Token } | { code?: string };

const TIME_LIMIT = 30_000;

/**
 * The only request that contains the number of a card or account. It goes directly to the processor's token service, on
 * phones and in browsers, without passing through the store, the plan's back ends, their headers or the log.
 */
async function askForToken<Token>(
  { verb, path }: Operation<CardTokenRequest, Token> | Operation<BankTokenRequest, Token>,
  request: CardTokenRequest | BankTokenRequest,
): Promise<TokenAnswer<Token>> {
  const { signal, finish } = endingInSilence(TIME_LIMIT);
  try {
    const answer = await fetch(`${urlConfig.cardProcessorUrl}${path}`, {
      method: verb.toUpperCase(),
      headers: { 'Content-Type': 'application/json' },
      credentials: 'omit',
      body: JSON.stringify(request),
      signal,
      cache: 'no-store',
    });
    const body = await answer.json();
    return answer.ok && body?.id ? { token: body as Token } : { code: body?.code };
  } catch {
    return {};
  } finally {
    finish();
  }
}

export const cardProcessor = {
  /** `key` is the publishable key of the plan that is being paid. */
  createCardToken: ({ name, number, expiry, securityCode }: CardForm, key: string) => {
    const { month, year } = readExpiry(expiry) ?? {};
    return askForToken<CardToken>(cardProcessorOperations.createCardToken, {
      key,
      name,
      number: digitsOf(number),
      expMonth: Number(month),
      expYear: Number(year),
      cvc: digitsOf(securityCode),
      country: 'us',
      currency: 'usd',
    });
  },
  /** `bankType` is the kind of account, if the form asks for it. */
  createBankToken: (
    { accountHolder, accountNumber, routingNumber }: BankForm,
    key: string,
    bankType?: string,
  ) =>
    askForToken<BankToken>(cardProcessorOperations.createBankToken, {
      key,
      accountNumber: digitsOf(accountNumber),
      routingNumber: digitsOf(routingNumber),
      accountHolderName: accountHolder,
      accountHolderType: 'individual',
      countryCode: 'us',
      currency: 'usd',
      bankType,
    }),
};
