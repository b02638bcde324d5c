import { StyleSheet, View } from 'react-native';
import { SegmentBar } from '@/components/charts/SegmentBar';
import { BoldText } from '@/components/text/BoldText';
import { useTexts } from '@/member/texts';
import type { RewardsTotal } from '@/services/member/rewards';
import { fill } from '@/texts/fill';
import { pointsText } from './total';

interface YearProps {
  total: RewardsTotal;
}

/** The points earned this year, and the maximum. */
export function YearInWords({ total: { earnedPoints, maxPoints } }: YearProps) {
  const texts = useTexts('rewards');
  const most = pointsText(maxPoints);
  return (
    <BoldText>
      {earnedPoints
        ? fill(texts.pointsThisYear, { earned: pointsText(earnedPoints), most })
        : fill(texts.pointsToEarn, { most })}
    </BoldText>
  );
}

/** The member's progress this year. */
export function YearSoFar({ total }: YearProps) {
  const { earnedPoints, maxPoints } = total;
  if (!maxPoints || earnedPoints === undefined) return null;
  return (
    <View style={styles.year}>
      <SegmentBar values={[earnedPoints]} limit={maxPoints} />
      <View style={styles.middle}>
        <YearInWords total={total} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ year: { gap: 8 }, middle: { alignItems: 'center' } });
