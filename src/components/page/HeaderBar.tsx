import { NavigationRouteContext } from '@react-navigation/native';
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import { type ReactNode, useContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStore } from 'react-redux';
import { useTexts } from '@/member/texts';
import { useHardwareBack } from '@/native/input/useHardwareBack';
import { ModuleContext } from '@/navigation/useModule';
import { colors } from '@/themes/colors';
import { metrics, touchSize } from '@/themes/metrics';
import { IconButton } from '../buttons/IconButton';
import type { Press } from '../buttons/usePress';
import { leavePage } from './leavePage';

/** Makes the back button of the phone or browser do the same as the page's own. */
function useOwnWayBack(goBack?: Press) {
  // The latest handler is asked first, so this one starts after that of the surrounding feature.
  const [isShown, setShown] = useState(false);
  useEffect(() => setShown(true), []);
  useHardwareBack(
    () => {
      void goBack?.();
      return true;
    },
    isShown && goBack !== undefined,
  );
}

/** By default, goes back one screen. */
export function BackButton({ onPress }: { onPress?: Press }) {
  const store = useStore<object>();
  const { back } = useTexts('general');
  const module = useContext(ModuleContext);
  const route = useContext(NavigationRouteContext);
  const goBack = () => (module ? module.pop() : leavePage(store, { ...route?.params }));
  useOwnWayBack(onPress);
  return <IconButton icon={ArrowLeft} size={22} label={back} onPress={onPress ?? goBack} />;
}

interface HeaderBarProps {
  start: ReactNode;
  end?: ReactNode;
  children?: ReactNode;
}

/** The background of every page's header. */
export function HeaderBar({ start, end, children }: HeaderBarProps) {
  const { top, left, right } = useSafeAreaInsets();
  return (
    <View
      role="banner"
      style={[
        styles.bar,
        {
          minHeight: metrics.navBarHeight + top,
          paddingTop: top,
          paddingLeft: left + edge,
          paddingRight: right + edge,
        },
      ]}
    >
      <View style={styles.side}>{start}</View>
      <View style={styles.middle}>{children}</View>
      <View style={styles.side}>{end}</View>
    </View>
  );
}

/** Aligns the buttons' icons, not their touch areas, with the page's margin. */
const edge = 9;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: colors.borderPrimary,
    backgroundColor: colors.headerPrimary,
  },
  side: { flexDirection: 'row', alignItems: 'center', minWidth: touchSize },
  middle: { flex: 1, paddingHorizontal: 5, paddingVertical: 8 },
});
