import { homeLine } from '../account/books';
import type { Asking } from '../answering';
import { day } from '../members/days';
import { languageOf, ownerOf } from '../members/openPlan';
import { sendTo } from '../post/post';
import { bookFor, bookForHelpers, centsLeft, centsUnderWay, dollars, rewardsOf } from './books';

/** The smallest amount for a card, in cents. */
const LEAST = 5_00;

const WORDS = {
  en: (amount: string) => ({ title: 'Your gift card', text: `This card has ${amount} on it. Keep it.` }),
  es: (amount: string) => ({
    title: 'Su tarjeta de regalo',
    text: `Esta tarjeta tiene ${amount}. Consérvela.`,
  }),
};

/**
 * Moves everything that is left to the member's card. The first time, the plan mails them a card. Asking again moves
 * nothing. Returns whether something was moved.
 */
export function fillGiftCard(asking: Asking): boolean {
  const book = rewardsOf(asking);
  // Helpers can't move what they don't see.
  const cents = centsLeft(bookFor(asking));
  if (centsUnderWay(book) || cents < LEAST) return false;
  const isFirst = !book.cardsShipped;
  const centsForHelpers = centsLeft(bookForHelpers(asking));
  book.redeemed.unshift({ date: day(), cents, centsForHelpers, isUnderWay: true });
  const owner = ownerOf(asking);
  if (isFirst)
    sendTo(owner, {
      way: 'letter',
      to: homeLine(owner, 'mailingAddress'),
      ...WORDS[languageOf(asking)](dollars(cents)),
    });
  return true;
}
