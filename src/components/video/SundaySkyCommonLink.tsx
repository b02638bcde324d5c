import CirclePlay from 'lucide-react-native/icons/circle-play';
import Play from 'lucide-react-native/icons/play';
import { Image, type ImageSourcePropType, Pressable, StyleSheet, View } from 'react-native';
import { colors } from '@/themes/colors';
import { isTablet } from '@/themes/metrics';
import { type Press, usePress } from '../buttons/usePress';
import { AppText } from '../text/AppText';
import { Icon } from '../text/Icon';
import { useVideoWords } from './useVideoWords';

interface SundaySkyCommonLinkProps {
  title: string;
  /** A picture of this particular video. */
  image?: ImageSourcePropType;
  onPress: Press;
  /** Inside a card: without a background and border. */
  embedded?: boolean;
}

/** Opens a video that was made for the member. */
export function SundaySkyCommonLink({ title, image, onPress, embedded }: SundaySkyCommonLinkProps) {
  const words = useVideoWords();
  const { pressOnce } = usePress(onPress);
  return (
    <Pressable
      role="button"
      aria-label={title}
      accessibilityHint={words.opensVideo}
      onPress={pressOnce}
      style={({ pressed }) => [styles.row, !embedded && styles.card, pressed && styles.pressed]}
    >
      {image ? (
        <View style={styles.picture}>
          <Image source={image} resizeMode="cover" style={styles.image} />
          <View style={styles.mark}>
            <Icon of={Play} size={18} color={colors.white} />
          </View>
        </View>
      ) : (
        <Icon of={CirclePlay} size={26} color={colors.iconPrimary} />
      )}
      <AppText variant="bodyBold" style={styles.title}>
        {title}
      </AppText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 15 },
  card: {
    paddingVertical: 15,
    borderBottomWidth: 1,
    borderBottomColor: colors.listSeparatorPrimary,
  },
  pressed: { opacity: 0.5 },
  picture: { width: isTablet ? '30%' : '40%', aspectRatio: 16 / 9 },
  image: { width: '100%', height: '100%', borderRadius: 5, backgroundColor: colors.neutral200 },
  mark: {
    position: 'absolute',
    right: 6,
    bottom: 6,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: colors.core3Dark,
  },
  title: { flex: 1 },
});
