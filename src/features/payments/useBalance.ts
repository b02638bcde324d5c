import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { useAnswer } from '@/module/useAnswer';
import { ask } from '@/slices/flowMiddleware';
import { tellsWhatIsDue } from './rules/due';
import { payment } from './state';

/**
 * The current amount due. An amount from before the latest payment is never shown again, because the member might pay
 * it twice. When the member returns to the page, it is loaded again, because they may have paid elsewhere.
 */
export function useBalance() {
  const store = useStore<object>();
  const { state, answer, retry } = useAnswer(payment, payment.calls.accountBalance, {});
  const isAsked = useSelector((root: object) => payment.read(root).accountBalfetching);
  const hasFailed = useSelector((root: object) => Boolean(payment.read(root).accountBalerror));
  const [isReadAgain, setReadAgain] = useState(false);
  const readAgain = useEffectEvent(async () => {
    if (state !== 'shown' || isAsked) return;
    setReadAgain(true);
    await ask(store, payment.actions.accountBalanceRequest({}));
    setReadAgain(false);
  });
  useEffect(() => void readAgain(), []);
  const isKnown = !hasFailed && tellsWhatIsDue(answer);
  const latest: typeof state = isAsked && !isReadAgain ? 'loading' : isKnown ? 'shown' : 'failed';
  return { state: state === 'shown' ? latest : state, plans: answer?.planDetails ?? [], retry };
}
