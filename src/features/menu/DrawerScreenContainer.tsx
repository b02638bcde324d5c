import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch, useSelector } from 'react-redux';
import { getCaregiverStatus } from '@/member/plan/contracts';
import { getRoute } from '@/services/platform';
import { settings } from '@/session/settings';
import { DrawerScreen, type DrawerScreenProps } from './DrawerScreen';
import { MenuHeader } from './MenuHeader';
import { getMenuItems } from './selectors';

interface DrawerScreenContainerProps extends Pick<DrawerScreenProps, 'close' | 'notifications'> {
  isOpen: boolean;
}

/** The side menu. If its sections are missing, they are loaded when it opens. */
export default function DrawerScreenContainer({ isOpen, close, notifications }: DrawerScreenContainerProps) {
  const dispatch = useDispatch();
  const { top, bottom, right } = useSafeAreaInsets();
  const sections = useSelector(getMenuItems);
  // An answer without any usable entries counts as a failure.
  const hasFailed = useSelector((root: object) => {
    const { sideMenu, sideMenuError } = settings.read(root);
    return sideMenuError !== null || sideMenu !== null;
  });
  const isCaregiver = useSelector(getCaregiverStatus);

  const load = () => {
    const ownSegment = isCaregiver ? 'delegate' : 'nuv';
    const segmentName = getRoute() === 'digital' ? ownSegment : 'digital';
    return dispatch(settings.actions.sideMenuRequest({ segmentName }));
  };
  const loadFirst = useEffectEvent(load);
  const isMissing = isOpen && !sections;
  useEffect(() => {
    if (isMissing) void loadFirst();
  }, [isMissing]);

  return (
    <View style={[styles.menu, { paddingTop: top, paddingBottom: bottom, paddingRight: right }]}>
      <MenuHeader close={close} />
      <DrawerScreen
        sections={sections ?? []}
        state={sections ? 'shown' : hasFailed ? 'failed' : 'loading'}
        onRetry={load}
        close={close}
        notifications={notifications}
      />
    </View>
  );
}

const styles = StyleSheet.create({ menu: { flex: 1 } });
