import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface DrawerProps {
  style?: StyleProp<ViewStyle>;
  drawerStyle?: StyleProp<ViewStyle>;
  renderDrawerContent: () => ReactNode;
  children: ReactNode;
}

/** The side menu without its animation, which is a tenth of the code that a test of the whole app loads. */
export const Drawer = ({ style, drawerStyle, renderDrawerContent, children }: DrawerProps) => (
  <View style={style}>
    {children}
    <View style={drawerStyle}>{renderDrawerContent()}</View>
  </View>
);
