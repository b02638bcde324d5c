import type { Option } from '@/member/account/answers';

/** The plan takes two races at the most, or the answer that somebody would rather not say. */
const MOST = 2;
const DECLINING = /^(D|DECLINED|PNTP)$/;
const DECLINING_LABEL = 'Prefer Not To Provide';

const isDeclining = ({ value, label }: Option) =>
  DECLINING.test(value) || label.toLowerCase() === DECLINING_LABEL.toLowerCase();

type Refusal = 'two' | 'declined';

/** What is ticked after a press, or why it changes nothing. */
export function toggleRace(checked: readonly Option[], pressed: Option): readonly Option[] | Refusal {
  if (checked.some(({ value }) => value === pressed.value))
    return checked.filter(({ value }) => value !== pressed.value);
  if (isDeclining(pressed)) return [pressed];
  if (checked.some(isDeclining)) return 'declined';
  return checked.length < MOST ? [...checked, pressed] : 'two';
}
