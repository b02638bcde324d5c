import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

/** An item of a long list, whose rows are used again as it scrolls. Short ones are an `ItemList`. */
export const RecycledItem = ({ children }: PropsWithChildren) => <View role="listitem">{children}</View>;
