import type { ComponentType } from 'react';
import { useCode } from '@/native/page/useCode';

const Nothing = () => null;

/**
 * A part of a page whose code is loaded when it is first drawn. If that fails, the page does without it, and
 * tries again the next time. For whole screens, use `Loaded`, which reports the failure.
 */
export function later<Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
  Meanwhile: ComponentType<Props> = Nothing,
  Instead = Meanwhile,
) {
  return function Later(props: Props) {
    const { Part, hasFailed } = useCode(load);
    const Shown = Part ?? (hasFailed ? Instead : Meanwhile);
    return <Shown {...props} />;
  };
}
