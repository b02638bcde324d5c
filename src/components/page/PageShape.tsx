/*
 * Stands in for a page that is still loading, with cards that each hold two grey lines. Once
 * `useLongWait` reports a long wait, both the label for screen readers and the first card switch
 * to the text that loading still goes on. The other cards keep their lines.
 */
import { StyleSheet, View } from 'react-native';
import { useTexts } from '@/member/texts';
import { colors } from '@/themes/colors';
import { Card } from '../cards/Card';
import { AppText } from '../text/AppText';
import { useLongWait } from '../text/useLongWait';

interface PageShapeProps {
  cards?: number;
  /** It is already inside a card. */
  isRow?: boolean;
}

/** The outline of a page of cards while it is loading. After a while, text replaces the first card's. */
export function PageShape({ cards = 3, isRow }: PageShapeProps) {
  const { loading, stillLoading } = useTexts('general');
  const isLong = useLongWait();
  return (
    <View style={styles.page} role="status" aria-label={isLong ? stillLoading : loading} aria-busy accessible>
      {Array.from({ length: cards }, (_, position) => {
        // With `cards` at 0 nothing is drawn, and only the label tells of the wait. The lines of
        // the speaking card turn transparent instead of being removed: they still give it its
        // height, since the text lies over them and takes no room.
        const speaks = isLong && position === 0;
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: the cards are alike
          <Card key={position} style={[styles.card, isRow && styles.row]}>
            <View style={[styles.line, styles.short, speaks && styles.hidden]} />
            <View style={[styles.line, styles.long, speaks && styles.hidden]} />
            {speaks ? (
              <View style={styles.words}>
                <AppText variant="note" maxFontSizeMultiplier={1.5} numberOfLines={2}>
                  {stillLoading}
                </AppText>
              </View>
            ) : null}
          </Card>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 10 },
  card: { gap: 12 },
  row: { borderWidth: 0, paddingHorizontal: 0 },
  line: { backgroundColor: colors.neutral200 },
  short: { width: '40%', height: 12 },
  long: { width: '75%', height: 16 },
  hidden: { opacity: 0 },
  words: { ...StyleSheet.absoluteFill, justifyContent: 'center', paddingHorizontal: 15 },
});
