import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { useAnswer } from '@/module/useAnswer';
import { ask } from '@/slices/flowMiddleware';
import { tellsWhatIsDue } from './rules/due';
import { payment } from './state';

/**
 * The current amount due. The one that the home or another page has loaded is shown at once, and loaded again, because
 * the member may have paid elsewhere. An amount from before the latest payment is never shown again, because they might
 * pay it twice.
 */
export function useBalance() {
  const store = useStore<object>();
  const { state, answer, retry } = useAnswer(payment, payment.calls.accountBalance, {}, { takesHeld: true });
  const isAsked = useSelector((root: object) => payment.read(root).accountBalfetching);
  const isKnown = useSelector((root: object) => {
    const { accountBalance, accountBalerror } = payment.read(root);
    return !accountBalerror && tellsWhatIsDue(accountBalance);
  });
  /** While a known amount is loaded again, it stays on the page. */
  const [isReadAgain, setReadAgain] = useState(false);
  const readAgain = useEffectEvent(async () => {
    if (state !== 'shown' || isAsked) return;
    setReadAgain(isKnown);
    await ask(store, payment.actions.accountBalanceRequest({}));
    setReadAgain(false);
  });
  useEffect(() => void readAgain(), []);
  const latest: typeof state = isAsked && !isReadAgain ? 'loading' : isKnown ? 'shown' : 'failed';
  return { state: state === 'shown' ? latest : state, plans: answer?.planDetails ?? [], retry };
}
