import { type PropsWithChildren, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';

export function RecycledItem({ children }: PropsWithChildren) {
  const item = useRef<View>(null);
  useLayoutEffect(() => {
    // The list lets nobody say what the box around its rows is.
    const row = (item.current as unknown as HTMLElement).parentElement;
    row?.parentElement?.setAttribute('role', 'list');
  }, []);
  return (
    <View ref={item} role="listitem">
      {children}
    </View>
  );
}
