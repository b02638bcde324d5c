/*
 * Plays the card processor: it checks the details of a card or bank account and exchanges them for
 * a token. The payment services later look up the method behind that token, so they never handle
 * the full number. Checks run in a fixed order and the first failure decides the answer.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { cardProcessorOperations } from '../../../src/services/cardProcessor';
import { answer } from '../../answering';
import { day } from '../../members/days';
import { hasRightCheckDigit, keepToken, TEST_CARDS } from '../../payments/processor';

/**
 * A declined card is an ordinary response with status 402, returned and not thrown.
 */
const decline = (code: string, message: string) => Response.json({ code, message }, { status: 402 });

const twoDigits = (number: number) => String(number).padStart(2, '0');

/** Other members see the last four digits. A list or an object could put anything in their place. */
const isNumber = (value: unknown, digits: RegExp) => typeof value === 'string' && digits.test(value);

answer(cardProcessorOperations, {
  createCardToken: async ({ request: { key, number, expMonth, expYear, cvc } }) => {
    const brand = `${number}`.startsWith('5') ? 'Mastercard' : 'Visa';
    // Test cards bring their own conduct. Any other number pays, with its brand taken from the
    // first digit.
    const card = TEST_CARDS[number] ?? { about: 'pays', brand };
    if (!key) return decline('no_key', 'No key');
    // The pattern must come first, so that the check digit is worked out from a string of digits.
    if (!isNumber(number, /^\d{13,19}$/) || !hasRightCheckDigit(number))
      return decline('incorrect_number', 'The card number is not right.');
    if (!cvc) return decline('incorrect_cvc', 'The security code is not right.');
    // Takes years with two or four digits: 31 and 2031 both give 2031, and May of that year
    // becomes "2031-05".
    const expiry = `20${twoDigits(expYear % 100)}-${twoDigits(expMonth)}`;
    // Text in this form sorts like dates. A card is still good during its last month, as equal
    // months aren't less. The pattern catches a month or year that isn't a number.
    if (card.hasExpired || !/^\d{4}-\d\d$/.test(expiry) || expiry < day().slice(0, 7))
      return decline('expired_card', 'The card has expired.');
    // Only a card that passed the checks waits. Declined ones are answered at once.
    if (card.slow) await wait(card.slow);
    const method = { brand: card.brand, fundingType: 'credit', lastFour: number.slice(-4) };
    const expirationDt = `${twoDigits(expMonth)}/${twoDigits(expYear % 100)}`;
    // The conduct stays with the token and isn't told to the app.
    const id = keepToken({ ...method, expirationDt, conduct: card.conduct });
    return { id, brand: method.brand, fundingType: method.fundingType, last4: method.lastFour };
  },
  createBankToken: ({ request: { key, accountNumber, routingNumber } }) => {
    if (!key) return decline('no_key', 'No key');
    if (!/^\d{9}$/.test(routingNumber))
      return decline('incorrect_routing', 'The routing number is not right.');
    if (!isNumber(accountNumber, /^\d{4,17}$/))
      return decline('incorrect_account', 'The account number is not right.');
    // Of the account number only the last four digits are kept. The routing number is checked and
    // then dropped.
    const method = { bankName: 'Calvera Savings Bank', lastFour: accountNumber.slice(-4) };
    return { id: keepToken(method), bankName: method.bankName, last4: method.lastFour };
  },
});
