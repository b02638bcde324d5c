/*
 * Shows a coloured strip with a message, and takes it away after a while or when its close button
 * is pressed. One animated value runs from 0 to 1 and drives either the opacity or the height.
 * Both ways of ending meet in the same function, which hides the strip and then tells the parent.
 * A finished notification stays hidden for as long as it is mounted.
 */
import Check from 'lucide-react-native/icons/check';
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleUserRound from 'lucide-react-native/icons/circle-user-round';
import X from 'lucide-react-native/icons/x';
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { useAnnouncement } from '@/components/text/useAnnouncement';
import { useWords } from '@/components/text/useWords';
import { useTexts } from '@/member/texts';
import { useReducedMotion } from '@/native/device/useReducedMotion';
import { isTablet, metrics } from '@/themes/metrics';

const wrong = { backgroundColor: '#FFCCCC', icon: CircleAlert, iconColor: '#D35454' };

/**
 * The prop takes one of these objects, not its name. `message` is a key in the care team's texts,
 * used when no message is passed.
 */
export const NOTIFICATION_TYPES = {
  SUCCESS: { backgroundColor: '#DCEAD9', icon: Check, iconColor: '#529841', message: 'taskDone' },
  INFO: { backgroundColor: '#D0EFFF', icon: CircleUserRound, iconColor: '#3BA3D8', message: 'formWrong' },
  ERROR: { ...wrong, message: 'formWrong' },
  FAILURE: { ...wrong, message: 'systemWrong' },
  SUPPORT: { ...wrong, message: 'askSupport' },
} as const;

export const ANIMATION_TYPES = { FADING: 'fading', SHRINKING: 'shrinking' } as const;

/**
 * Worked out once, when the module loads. With a width of 400 and a base margin of 10, it would be
 * 50 on a phone and 30 on a tablet.
 */
const HEIGHT = metrics.screenWidth * metrics.baseMargin * (isTablet ? 0.0075 : 0.0125);

interface NotificationProps {
  /** The default depends on the type. */
  message?: string;
  notificationType?: (typeof NOTIFICATION_TYPES)[keyof typeof NOTIFICATION_TYPES];
  /** Disappears automatically. */
  animated?: boolean;
  animationType?: (typeof ANIMATION_TYPES)[keyof typeof ANIMATION_TYPES];
  animationDuration?: number;
  animationDelay?: number;
  /** Called when it has disappeared, for pages that reserve space for it. */
  onEnd?: () => void;
}

/** A temporary message, which disappears automatically or when pressed. To show another one, change the `key`. */
export function Notification(props: NotificationProps) {
  const { message, notificationType = NOTIFICATION_TYPES.INFO, animated = true } = props;
  const { animationType = 'fading', animationDuration = 1500, animationDelay = 3000 } = props;
  const texts = useTexts('careTeam');
  // An empty message also gets the default, which `??` would not do.
  const shown = message || texts[notificationType.message];
  useAnnouncement(shown);
  const words = useWords();
  const isStill = useReducedMotion();
  // Created once per mount and never set back to 0, which is one reason why another message needs
  // a new key.
  const [progress] = useState(() => new Animated.Value(0));
  const [isOver, setOver] = useState(false);
  const end = () => {
    setOver(true);
    props.onEnd?.();
  };
  // Calls the latest onEnd without making it a dependency of the effect. Otherwise a parent that
  // passes a new function on each render would restart the wait every time.
  const endByItself = useEffectEvent(end);

  useEffect(() => {
    if (!animated) return;
    // With reduced motion the strip vanishes in one step, but at the same moment: 3000 + 1500 =
    // 4500 ms of waiting and no animation, so there is as much time to read. The native driver
    // can't animate height, so it stays off.
    const leaving = Animated.timing(progress, {
      toValue: 1,
      duration: isStill ? 0 : animationDuration,
      delay: isStill ? animationDelay + animationDuration : animationDelay,
      useNativeDriver: false,
    });
    // `finished` is false when the animation was stopped, so the cleanup on unmounting or on
    // changed times doesn't count as an end.
    leaving.start(({ finished }) => finished && endByItself());
    return () => leaving.stop();
  }, [animated, animationDelay, animationDuration, isStill, progress]);

  if (isOver) return null;
  const { icon, iconColor, backgroundColor } = notificationType;
  // Turns progress into a value that falls to nothing: from 1, a progress of 0.25 gives an opacity
  // of 0.75.
  const leave = (from: number) => progress.interpolate({ inputRange: [0, 1], outputRange: [from, 0] });
  const leaving = animationType === 'shrinking' ? { height: leave(HEIGHT) } : { opacity: leave(1) };
  return (
    <Animated.View style={[styles.strip, { backgroundColor }, animated ? leaving : styles.still]}>
      <Icon of={icon} size={20} color={iconColor} />
      <AppText variant="small" numberOfLines={5} style={styles.message}>
        {shown}
      </AppText>
      <IconButton icon={X} size={18} label={words.close} onPress={end} />
    </Animated.View>
  );
}

/**
 * While the strip shrinks, hiding the overflow cuts off the text that no longer fits. A strip that
 * stays has a minimum height instead of a fixed one, so it can grow with a long message.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingLeft: 15,
    borderRadius: 5,
    overflow: 'hidden',
  },
  still: { minHeight: HEIGHT },
  message: { flex: 1, paddingVertical: 10 },
});
