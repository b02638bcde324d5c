import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { numberOf } from '@/care/selectors';
import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { Stars } from '@/components/text/Stars';
import { formatDate } from '@/format/formatDate';
import { formatPrice } from '@/format/money';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { Answered } from '@/module/useAnswer';
import type { CostDetails } from '@/services/member/costs';
import type { ReviewSummary } from '@/services/member/reviews';
import { fill } from '@/texts/fill';
import { colors } from '@/themes/colors';
import { fontPoints } from '@/themes/fontUnit';
import { useUntilThen } from '../cost/useUntilThen';

interface CostFigureProps {
  state: Answered<unknown>['state'];
  /** What the member pays, when somebody knows. */
  cost: number | null;
  /** What for. */
  paidFor?: string;
  /** The care in its name, where the plan never pays for it. */
  notCovered?: string;
  /** In place of a price where there are many. */
  dependsOn?: string;
  /** The day from which on that holds, where it is later than today, and what care costs before. */
  day?: string;
  untilThen?: Answered<CostDetails>;
}

interface FigureProps {
  title?: string;
  /** A sum or a score, or in its place what there is to say. */
  figure: string;
  isWords?: boolean;
  stars?: number;
  note?: string;
}

const DIGIT = 17;
const AROUND = 32;
const NARROWEST = 140;

function Figure({ title, figure, isWords = false, stars, note }: FigureProps) {
  const { fontScale } = useWindowDimensions();
  // Amounts can't be broken. Where two have no room side by side, they stand below one another.
  const needed = isWords ? NARROWEST : Math.max(NARROWEST, figure.length * DIGIT + AROUND);
  return (
    <View style={[styles.figure, { minWidth: fontPoints(needed) * fontScale }]}>
      {title ? <AppText variant="note">{title}</AppText> : null}
      <View style={styles.line}>
        <AppText variant={isWords ? 'bodyBold' : 'amountLarge'}>{figure}</AppText>
        {stars === undefined ? null : <Stars score={stars} size={14} />}
      </View>
      {note ? <AppText variant="note">{note}</AppText> : null}
    </View>
  );
}

function CostFigure({ state, cost, paidFor, notCovered, dependsOn, day, untilThen }: CostFigureProps) {
  const texts = useTexts('providerSearch');
  const language = useLanguage();
  const wordsUntilThen = useUntilThen(untilThen);
  if (notCovered) return <Figure isWords figure={texts.costNotCovered} note={notCovered} />;
  if (dependsOn) return <Figure isWords figure={dependsOn} note={texts.priceBelow} />;
  if (cost && day)
    return (
      <Figure
        title={fill(texts.youPayFrom, { date: formatDate(day, 'medium', { language }) ?? day })}
        figure={formatPrice(cost)}
        note={[paidFor, wordsUntilThen].filter(Boolean).join('. ')}
      />
    );
  if (cost) return <Figure title={texts.youPayAbout} figure={formatPrice(cost)} note={paidFor} />;
  if (cost === 0) return <Figure isWords figure={texts.youPayNothing} note={paidFor} />;
  return state === 'loading' ? (
    <Figure isWords figure={texts.costComing} note={paidFor} />
  ) : (
    <Figure isWords figure={texts.noPrice} note={texts.noPriceText} />
  );
}

function RatingFigure({ state, answer }: Answered<ReviewSummary>) {
  const texts = useTexts('providerSearch');
  const score = numberOf(answer?.reviewSummaryMetrics?.experienceAverageScore);
  const count = numberOf(answer?.reviewsCount) ?? 0;
  if (state === 'loading') return <Figure title={texts.patientsGive} figure=" " note=" " />;
  if (state !== 'shown') return <Figure title={texts.patientsGive} isWords figure={texts.reviewsMissing} />;
  if (!count || score === null) return <Figure isWords figure={texts.noReviews} />;
  const reviews = fill(texts.inReviews, { count });
  return <Figure title={texts.patientsGive} figure={score.toFixed(1)} stars={score} note={reviews} />;
}

interface FiguresProps extends CostFigureProps {
  /** The member's plan has ended. */
  hasNoPrices?: boolean;
  /** Left out where nobody keeps reviews. */
  rating?: Answered<ReviewSummary>;
}

/** The two figures that members compare: the price, and what other patients think. */
export function Figures({ rating, hasNoPrices = false, ...cost }: FiguresProps) {
  if (hasNoPrices && !rating) return null;
  return (
    <Card style={styles.figures}>
      {hasNoPrices ? null : <CostFigure {...cost} />}
      {rating ? <RatingFigure {...rating} /> : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  figures: { flexDirection: 'row', flexWrap: 'wrap', padding: 0, overflow: 'hidden' },
  /** A line between two, side by side or below one another: those at the card's edge lie beyond it. */
  figure: {
    flex: 1,
    minHeight: 80,
    padding: 12,
    marginTop: -1,
    marginLeft: -1,
    borderTopWidth: 1,
    borderLeftWidth: 1,
    borderColor: colors.borderPrimary,
  },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
});
