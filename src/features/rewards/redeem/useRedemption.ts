import { useState } from 'react';
import { useStore } from 'react-redux';
import { useChange } from '@/components/form/useChange';
import { useIsHere } from '@/components/form/useIsHere';
import { myAccount } from '@/member/account';
import { addressLines, mailingAddresses } from '@/member/addressLines';
import { useTexts } from '@/member/texts';
import { useKeptState, useModule } from '@/navigation/useModule';
import type { MemberAddress } from '@/services/member/account';
import type { RewardsTotal } from '@/services/member/rewards';
import { ask } from '@/slices/flowMiddleware';
import { rewardsDigital } from '../state';
import { isBookedSince, type Redeemed, totalIn } from '../total';
import { useRedemptionEvents } from './useRedemptionEvents';

const { keepRedeemed, postNewRewardsRequest, rewardsRedemptionRequest } = rewardsDigital.actions;

interface Offer {
  total: RewardsTotal;
  address?: MemberAddress;
}

/** What the member agrees to by pressing the button. Used to notice changes. */
const termsOf = ({ total, address }: Offer) =>
  [
    total.availableToRedeem,
    total.redemptionStatus,
    total.cashCardsShipped,
    address && addressLines(address),
  ].join('\n');

/**
 * Redeems the amount shown, once. The request contains neither the amount nor the address, so both are checked right
 * before it, because another device may have changed them. The member's rewards show whether it worked.
 */
export function useRedemption(shown: Offer) {
  const store = useStore<object>();
  const texts = useTexts('rewards');
  const { layout } = useModule();
  const events = useRedemptionEvents();
  const isHere = useIsHere();
  const { change, problem } = useChange({
    changed: texts.redeemDone,
    notChanged: texts.redeemFailed,
    changeNotKnown: texts.redeemNotKnown,
  });
  const totalNow = (root: object) => totalIn(rewardsDigital.read(root).postRewardsSuccess?.data, layout);
  const [order, setOrder] = useKeptState<Redeemed | undefined>('order', undefined);
  const [notice, setNotice] = useState<string>();

  const isBooked = (root: object) => isBookedSince(shown.total, totalNow(root));
  const look = postNewRewardsRequest({});

  const redeem = async () => {
    setNotice(undefined);
    const ends = await Promise.all([
      ask(store, look),
      ask(store, myAccount.actions.actionMyAccountRequest({})),
    ]);
    if (!isHere.current) return;
    if (ends.some(({ ended }) => ended !== 'succeeded')) return setNotice(texts.redeemFailed);
    const root = store.getState();
    const [address] = mailingAddresses(myAccount.read(root).myAccountSuccess?.data?.addresses);
    const done = { before: shown.total, address: shown.address };
    if (isBooked(root)) return setOrder(done);
    if (termsOf({ total: totalNow(root), address }) !== termsOf(shown)) return setNotice(texts.redeemChanged);

    const isOrdered = await change({
      request: rewardsRedemptionRequest({ redeemGiftCard: true }),
      look,
      isDone: isBooked,
    });
    if (!isOrdered) return;
    events.redeemed(shown.total);
    store.dispatch(keepRedeemed(done));
    setOrder(done);
  };
  return { order, redeem, problem: notice ?? problem };
}
