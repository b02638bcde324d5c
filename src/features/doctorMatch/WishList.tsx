import Check from 'lucide-react-native/icons/check';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { useHasLargeText } from '@/components/text/useHasLargeText';
import { useTexts } from '@/member/texts';
import { colors } from '@/themes/colors';

export interface Wish {
  text: string;
  isMet: boolean;
}

interface WishListProps {
  wishes: readonly Wish[];
  /** Only one fits on a line. */
  isNarrow?: boolean;
}

/** Wishes with symbols for whether they are met, two on a line unless the text is large. */
export function WishList({ wishes, isNarrow = false }: WishListProps) {
  const { notMet } = useTexts('doctorMatch');
  const isLarge = useHasLargeText();
  return (
    <View role="list" style={styles.list}>
      {wishes.map(({ text, isMet }) => (
        <View
          key={text}
          accessible
          role="listitem"
          aria-label={isMet ? text : `${notMet} ${text}`}
          style={[styles.wish, (isNarrow || isLarge) && styles.alone]}
        >
          <View style={styles.sign}>
            <Icon
              of={isMet ? Check : X}
              size={16}
              color={isMet ? colors.hyperlinkPrimary : colors.labelSecondary}
            />
          </View>
          <AppText variant="small" color={isMet ? undefined : colors.labelSecondary} style={styles.text}>
            {text}
          </AppText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 4 },
  wish: { flexDirection: 'row', gap: 8, width: '50%', paddingRight: 8, paddingVertical: 2 },
  alone: { width: '100%' },
  /** Aligned with the middle of the first line. */
  sign: { paddingTop: 2 },
  text: { flex: 1 },
});
