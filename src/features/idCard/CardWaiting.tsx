import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppText } from '@/components/text/AppText';
import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import { colors } from '@/themes/colors';
import { CardFrame } from './face/CardFrame';

/** In milliseconds. After this time, a member at a counter needs more than a placeholder. */
const SLOW = 4000;

/** A placeholder for a card that is loading. On a slow connection, it also suggests what the member can say instead. */
export function CardWaiting() {
  const { loading } = useTexts('general');
  const { slow } = useTexts('idCard');
  const [isSlow, setSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSlow(true), SLOW);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={styles.page}>
      <View role="status" aria-label={loading} aria-busy accessible style={styles.card}>
        <CardFrame>
          {[40, 60, 75, 50].map(width => (
            <View key={width} style={[styles.line, { width: `${width}%` }]} />
          ))}
        </CardFrame>
      </View>
      <View aria-live="polite">
        {isSlow ? (
          <>
            <AppText centered>{slow}</AppText>
            <KnownNumber />
          </>
        ) : null}
      </View>
    </View>
  );
}

/** The member ID, which is known from signing in. If the card is missing, it's enough for most counters. */
export function KnownNumber() {
  const { knownNumber } = useTexts('idCard');
  const { hccId } = useSelector(getCurrentSelectedContract) ?? {};
  return hccId ? (
    <AppText variant="bodyBold" centered>
      {fill(knownNumber, { number: hccId })}
    </AppText>
  ) : null;
}

const styles = StyleSheet.create({
  page: { gap: 15 },
  card: { width: '100%', maxWidth: 480, alignSelf: 'center' },
  line: { height: 18, marginVertical: 8, backgroundColor: colors.neutral200 },
});
