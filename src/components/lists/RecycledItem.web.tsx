import { type PropsWithChildren, useLayoutEffect, useRef } from 'react';
import { View, type ViewInstance } from 'react-native';

export function RecycledItem({ children }: PropsWithChildren) {
  const item = useRef<ViewInstance>(null);
  useLayoutEffect(() => {
    // `FlashList` has no way to set the role of the box around its rows.
    const row = (item.current as unknown as HTMLElement).parentElement;
    row?.parentElement?.setAttribute('role', 'list');
  }, []);
  return (
    <View ref={item} role="listitem">
      {children}
    </View>
  );
}
