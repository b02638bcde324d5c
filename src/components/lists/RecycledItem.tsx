import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

/** An item of a long list, which reuses its rows as it scrolls. For short ones, use `ItemList`. */
export const RecycledItem = ({ children }: PropsWithChildren) => <View role="listitem">{children}</View>;
