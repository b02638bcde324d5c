/*
 * Counts how many of the judged wishes a doctor meets and shows the result at the end of a card's
 * row, or nothing if there are no wishes to count.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import type { Wish } from '../WishList';

/** Such as "Fits 4 of 5 wishes", at the edge of a card, where members can compare it. */
export function Fits({ wishes }: { wishes: readonly Wish[] }) {
  const texts = useTexts('doctorMatch');
  if (!wishes.length) return null;
  // The total is the number of wishes that judge could decide, at most four, not the number of
  // questions. Two met and one unmet give 2 of 3.
  const met = wishes.filter(({ isMet }) => isMet).length;
  return (
    <View style={styles.fits}>
      <AppText variant="note" style={styles.right}>
        {texts.fits}
      </AppText>
      <AppText variant="amount" style={styles.right}>
        {fill(texts.ofWishes, { met, count: wishes.length })}
      </AppText>
      <AppText variant="note" style={styles.right}>
        {texts.wishes}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  fits: { marginLeft: 'auto' },
  right: { textAlign: 'right' },
});
