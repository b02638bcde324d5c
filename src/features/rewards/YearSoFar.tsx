import { StyleSheet, View } from 'react-native';
import { SegmentBar } from '@/components/charts/SegmentBar';
import { BoldText } from '@/components/text/BoldText';
import { useTexts } from '@/member/texts';
import type { RewardsTotal } from '@/services/member/rewards';
import { fill } from '@/texts/fill';
import { pointsText } from './total';

/** How far the member has come this year. */
export function YearSoFar({ total: { earnedPoints = 0, maxPoints = 0 } }: { total: RewardsTotal }) {
  const texts = useTexts('rewards');
  if (!maxPoints) return null;
  const most = pointsText(maxPoints);
  return (
    <View style={styles.year}>
      <SegmentBar values={[earnedPoints]} limit={maxPoints} />
      <View style={styles.middle}>
        <BoldText>
          {earnedPoints
            ? fill(texts.pointsThisYear, { earned: pointsText(earnedPoints), most })
            : fill(texts.pointsToEarn, { most })}
        </BoldText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ year: { gap: 8 }, middle: { alignItems: 'center' } });
