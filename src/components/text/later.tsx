import type { ComponentType } from 'react';
import { useCode } from '@/native/page/useCode';

const Nothing = () => null;

/**
 * A part of a page whose code comes when it is first drawn. Without a connection the page does without it, and the next
 * time that the part opens it tries again. A whole screen is `Loaded`: it says that it didn't come.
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
