import { lazy, Suspense } from 'react';
import { View } from 'react-native';
import { Icon, type IconProps } from './Icon';

type NamedIconProps = Omit<IconProps, 'of'> & { name: string };

const Drawn = lazy(async () => {
  const { Svgs } = await import('@/themes/Svgs');
  return {
    default: ({ name, ...icon }: NamedIconProps) => <Icon of={Svgs[name] ?? Svgs.noIcon} {...icon} />,
  };
});

/** An icon whose name comes from the back end. A screen that knows its icon takes `Icon`. */
export function NamedIcon(props: NamedIconProps) {
  const { size = 22 } = props;
  return (
    <Suspense fallback={<View style={{ width: size, height: size }} />}>
      <Drawn {...props} />
    </Suspense>
  );
}
