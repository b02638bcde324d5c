/*
 * Serves ID cards on the screen, as a PDF, by mail and as a wallet pass. The screen, the PDF and
 * the pass all start from `cardsFor`, so the limit on whose cards are shown is applied in one
 * place. An order by mail takes another path: it checks the right to change and the address, then
 * remembers the order for that contract.
 */
import { idCardOperations } from '../../src/services/member/idCard';
import { accountFor, homeLine } from '../account/books';
import { checkMayChange } from '../account/rights';
import { type Asking, answer, refuse } from '../answering';
import { brandOf } from '../members/brandOf';
import { cardsOf } from '../members/idCards/cardsOf';
import { costsOn } from '../members/idCards/costsOn';
import { cardsPdf } from '../members/idCards/drawCard';
import { contractOf, languageOf, openDelegation, openPlan, ownerOf, planMemory } from '../members/openPlan';
import { sees } from '../members/peopleSeen';
import { sendNews } from '../post/news';
import { activePhysician } from './care/careTeam';
import { nameOn, walletPass } from './walletPass';

/**
 * Throws a 404 if no plan is open, so callers get a list or a refusal. The list can be empty,
 * because cards are filtered by the first names that this person may see.
 */
export function cardsFor(asking: Asking) {
  const plan = openPlan(asking);
  if (!plan) throw refuse(404, 'No plan');
  const isSeen = sees(asking);
  return cardsOf(plan, ownerOf(asking), languageOf(asking)).filter(card => isSeen(card.memberFirstName));
}

const DAYS_BETWEEN_CARDS = 14;

answer(idCardOperations, {
  getInit: call => ({ rules: { idCardByMail: openDelegation(call)?.access ?? 'edit' } }),
  getIdCard: call => ({ data: cardsFor(call) }),
  getVirtualCard: call => ({
    data: { ...costsOn(openPlan(call)), memberName: `${ownerOf(call).firstName} Sample` },
  }),
  // The physician is only looked up for HMO plans. Another plan, or no active physician, gives an
  // empty object and not an error.
  getHMO: call => {
    const physician = openPlan(call)?.flags.isHMO && activePhysician(call);
    return physician ? { lastNameOrBusinessName: physician.name } : {};
  },
  downloadIDCards: call => ({
    data: { pdfBytes: cardsPdf(cardsFor(call), openPlan(call), languageOf(call)).toString('base64') },
  }),
  getIdCardByMail: call => {
    checkMayChange(call);
    const { AddressLine1 } = call.request;
    const address = accountFor(call).addresses.find(({ addressLine1 }) => addressLine1 === AddressLine1);
    if (!address) throw refuse(400, 'Cards go to an address on file');
    // A card that a helper has sent elsewhere doesn't keep the member from ordering theirs.
    const memory = openDelegation(call) ? call.memory : planMemory(call);
    // The contract is part of the key, so an order for one plan doesn't hold up a card for
    // another.
    const order = `cardByMail ${contractOf(call)}`;
    // Must be read before the flag is set below, or even the first order would count as a repeat.
    // The first request gets code 0 and sends the news; a repeated one gets -1 with 14 days and
    // sends nothing.
    const isOnItsWay = memory.get(order, () => false);
    memory.set(order, true);
    if (!isOnItsWay)
      sendNews(ownerOf(call), 'card', undefined, { to: homeLine(ownerOf(call), address.type) });
    return isOnItsWay
      ? { responseCode: -1, daysUntilNewRequest: DAYS_BETWEEN_CARDS, data: {} }
      : { responseCode: 0, data: {} };
  },
  createPass: call => {
    const { request } = call;
    // Searching in `cardsFor` means that a card this person may not see is answered like one that
    // doesn't exist. Number and name must both match.
    const card = cardsFor(call).find(
      known => known.memberNumber === request.memberNumber && nameOn({ ...known }) === nameOn(request),
    );
    if (!card) throw refuse(404, 'No such card');
    // A pass speaks in the plan's name, so everything on it comes from the card, not from the request.
    return walletPass({ id: request.id, ...card }, brandOf(openPlan(call)?.contract));
  },
});
