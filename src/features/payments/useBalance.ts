import { useSelector } from 'react-redux';
import { useAnswer } from '@/module/useAnswer';
import { payment } from './state';

/** What is owed now. An amount from before the latest payment is not shown again: somebody might pay it. */
export function useBalance() {
  const { state, answer, retry } = useAnswer(payment, payment.calls.accountBalance, {});
  const isAsked = useSelector((root: object) => payment.read(root).accountBalfetching);
  const hasFailed = useSelector((root: object) => Boolean(payment.read(root).accountBalerror));
  const latest: typeof state = isAsked ? 'loading' : hasFailed ? 'failed' : 'shown';
  return { state: state === 'shown' ? latest : state, plans: answer?.planDetails ?? [], retry };
}
