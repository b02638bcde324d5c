import type { Option } from '@/member/account/answers';

/** The plan accepts up to two races, or the answer that the person prefers not to say. */
const MOST = 2;
const DECLINING = /^(D|DECLINED|PNTP)$/;
const DECLINING_LABEL = 'Prefer Not To Provide';

const isDeclining = ({ value, label }: Option) =>
  DECLINING.test(value) || label.toLowerCase() === DECLINING_LABEL.toLowerCase();

type Refusal = 'two' | 'declined';

/** The selection after a press, or the reason why it can't change. */
export function toggleRace(checked: readonly Option[], pressed: Option): readonly Option[] | Refusal {
  if (checked.some(({ value }) => value === pressed.value))
    return checked.filter(({ value }) => value !== pressed.value);
  if (isDeclining(pressed)) return [pressed];
  if (checked.some(isDeclining)) return 'declined';
  return checked.length < MOST ? [...checked, pressed] : 'two';
}
