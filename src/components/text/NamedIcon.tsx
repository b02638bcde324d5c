import { View } from 'react-native';
import { Icon, type IconProps } from './Icon';
import { later } from './later';

type NamedIconProps = Omit<IconProps, 'of'> & { name: string };

async function loadDrawings() {
  const { Svgs } = await import('@/themes/Svgs');
  return {
    default: ({ name, ...icon }: NamedIconProps) => <Icon of={Svgs[name] ?? Svgs.noIcon} {...icon} />,
  };
}

const Room = ({ size = 22 }: NamedIconProps) => <View style={{ width: size, height: size }} />;

/** An icon whose name comes from the back end. If the screen knows its icon, use `Icon`. */
export const NamedIcon = later(loadDrawings, Room);
