import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleX from 'lucide-react-native/icons/circle-x';
import Clock3 from 'lucide-react-native/icons/clock-3';
import { colors } from '@/themes/colors';
import type { Drawing } from '@/themes/drawings';
import { Icon } from './Icon';
import { Mark } from './Mark';

const states = {
  good: { sign: CircleCheck, color: colors.systemPositiveDark },
  waiting: { sign: Clock3, color: colors.cautionText },
  wrong: { sign: CircleX, color: colors.systemNegativeDark },
  /** Neither good nor bad. */
  off: { sign: CircleX, color: colors.labelSecondary },
};

interface StateMarkProps {
  is: keyof typeof states;
  /** A more specific icon than the state's own. */
  icon?: Drawing;
  children: string;
}

/** A state, as an icon and a word in the same colour, without a background. */
export function StateMark({ is, icon, children }: StateMarkProps) {
  const { sign, color } = states[is];
  return (
    <Mark icon={<Icon of={icon ?? sign} size={16} color={color} />} color={color}>
      {children}
    </Mark>
  );
}
