import Flag from 'lucide-react-native/icons/flag';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { deviceRecord } from '@/native/device/device';
import { NavigationService } from '@/navigation/NavigationService';
import { colors } from '@/themes/colors';
import { isTablet } from '@/themes/metrics';

type Paint = keyof typeof colors.calvVaska;

interface BannerProps {
  message: string;
  /** The page that opens when the banner is pressed. Without it, the banner can't be pressed. */
  url?: string;
  bannerColor: Paint;
  flagColor?: Paint;
  textColor?: Paint;
}

const FLAG = isTablet ? { width: 80, height: 40 } : { width: 40, height: 25 };
/** In landscape, this phone has a notch next to the flag. */
const NARROW = 'iPhone X';

/** A one-sentence banner across the page, next to the plan's flag. */
export function Banner({ message, url, bannerColor, flagColor = 'snow', textColor = 'snow' }: BannerProps) {
  const { width, height } = useWindowDimensions();
  const paint = colors.calvVaska;
  const share = width > height && deviceRecord.deviceModel === NARROW ? 0.1 : 0.15;
  return (
    <Pressable
      role={url ? 'link' : undefined}
      tabIndex={url ? 0 : -1}
      onPress={url ? () => NavigationService.navigate('MyView', { responseURL: url }) : undefined}
      style={[styles.banner, { backgroundColor: paint[bannerColor] }]}
    >
      <View style={[styles.flag, { flex: share }]} aria-hidden>
        <Flag {...FLAG} color={paint[flagColor]} fill={paint[flagColor]} />
      </View>
      <AppText variant="smallBold" color={paint[textColor]} style={styles.message}>
        {message}
      </AppText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    paddingVertical: 10,
    paddingRight: 15,
  },
  flag: { alignItems: 'center' },
  message: { flex: 0.85 },
});
