import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface DrawerProps {
  style?: StyleProp<ViewStyle>;
  drawerStyle?: StyleProp<ViewStyle>;
  renderDrawerContent: () => ReactNode;
  children: ReactNode;
}

/** The side menu beside its screen. What would slide it is a tenth of what a test of the whole app has to load. */
export const Drawer = ({ style, drawerStyle, renderDrawerContent, children }: DrawerProps) => (
  <View style={style}>
    {children}
    <View style={drawerStyle}>{renderDrawerContent()}</View>
  </View>
);
