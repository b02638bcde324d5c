import { Pressable, type PressableProps } from 'react-native';
import { type Press, usePress } from './usePress';

interface PressableLinkProps extends Omit<PressableProps, 'onPress'> {
  onPress: Press;
}

/** Whatever leads somewhere and is more than words: a row, a tile, a card. With another `role` it is a choice. */
export function PressableLink({ onPress, role = 'link', ...rest }: PressableLinkProps) {
  const { pressOnce } = usePress(onPress);
  return <Pressable role={role} onPress={pressOnce} {...rest} />;
}
