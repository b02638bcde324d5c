import { useContext } from 'react';
import { Pressable, type PressableProps } from 'react-native';
import { keyStop } from '@/native/input/keyStop';
import { RowRole } from './RowRole';
import { type Press, usePress } from './usePress';

interface PressableLinkProps extends Omit<PressableProps, 'onPress'> {
  onPress: Press;
}

/** For anything that leads somewhere and is more than text, like a row. Another `role` makes it a choice. */
export function PressableLink({ onPress, role, style, ...rest }: PressableLinkProps) {
  const rowRole = useContext(RowRole);
  const { pressOnce, isBusy } = usePress(onPress);
  return (
    <Pressable
      role={role ?? rowRole}
      aria-busy={isBusy}
      onPress={pressOnce}
      // It stays pressed until its action has finished.
      style={
        typeof style === 'function' ? state => style({ ...state, pressed: state.pressed || isBusy }) : style
      }
      {...keyStop(rowRole === 'link')}
      {...rest}
    />
  );
}
