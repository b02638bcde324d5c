/*
 * Shows the price and the rating side by side in one card, or below each other when space is
 * short. Figures decides which of the two exist; CostFigure and RatingFigure each turn their state
 * into one Figure, which does the layout. Prices come from useCosts, with useUntilThen wording the
 * price that holds before the provider joins the network. Both choose between an amount or score
 * and plain words, so that missing data still gets an explanation.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { averageOf } from '@/care/reviews/averageOf';
import { numberOf } from '@/care/selectors';
import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { Stars } from '@/components/text/Stars';
import { formatDate } from '@/format/formatDate';
import { formatPrice } from '@/format/money';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { Answered } from '@/module/useAnswer';
import type { ReviewSummary } from '@/services/member/reviews';
import { fill } from '@/texts/fill';
import { colors } from '@/themes/colors';
import { fontPoints } from '@/themes/fontUnit';
import type { Costs } from '../cost/useCosts';
import { useUntilThen } from '../cost/useUntilThen';

interface FigureProps {
  title?: string;
  /** An amount or score, or a text if there is none. */
  figure: string;
  /**
   * Words are set in smaller type and may wrap, so they need only the narrowest width.
   */
  isWords?: boolean;
  /**
   * The stars are left out only if this is undefined; a score of 0 would still draw them.
   */
  stars?: number;
  note?: string;
}

/**
 * Estimated width for each character of a figure; AROUND is added once and NARROWEST is the lower
 * limit.
 */
const DIGIT = 17;
const AROUND = 32;
const NARROWEST = 140;

function Figure({ title, figure, isWords = false, stars, note }: FigureProps) {
  const { fontScale } = useWindowDimensions();
  // Amounts must not wrap. If there isn't room for two side by side, they are in one column.
  const needed = isWords ? NARROWEST : Math.max(NARROWEST, figure.length * DIGIT + AROUND);
  // The minimum grows with the member's font size. The card wraps its row, so large type moves the
  // second figure below the first.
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

interface CostFigureProps {
  costs: Costs;
  /** What the price is for, unless the price itself says so. */
  paidFor?: string;
}

/**
 * The order of the cases matters: care that isn't covered, or whose price depends on something, is
 * explained in words before any amount is considered.
 */
function CostFigure({ costs: { begins, holdsFrom, untilThen }, paidFor }: CostFigureProps) {
  const texts = useTexts('providerSearch');
  const language = useLanguage();
  const wordsUntilThen = useUntilThen(untilThen);
  const { state, amount } = begins;
  // The price's own pricedFor wins, and paidFor fills in only if that is undefined. Before the
  // costs have loaded, the empty object makes paidFor apply.
  const { notCovered, dependsOn, pricedFor = paidFor } = begins.costs ?? {};
  if (notCovered) return <Figure isWords figure={texts.costNotCovered} note={notCovered} />;
  if (dependsOn) return <Figure isWords figure={dependsOn} note={texts.priceBelow} />;
  // While the provider hasn't joined yet, the title names the day from which the price holds, and
  // the note adds the price until then. Filtering first avoids a stray full stop if either part is
  // missing.
  if (amount && holdsFrom)
    return (
      <Figure
        title={fill(texts.youPayFrom, { date: formatDate(holdsFrom, 'medium', { language }) ?? holdsFrom })}
        figure={formatPrice(amount)}
        note={[pricedFor, wordsUntilThen].filter(Boolean).join('. ')}
      />
    );
  if (amount) return <Figure title={texts.youPayAbout} figure={formatPrice(amount)} note={pricedFor} />;
  // Zero is a real price and must be told apart from null, which means that none is known. The
  // truth tests above let both through to here.
  if (amount === 0) return <Figure isWords figure={texts.youPayNothing} note={pricedFor} />;
  // A price from the list has already been shown above, even during loading. Any state other than
  // loading, failures included, ends in the text for no price.
  return state === 'loading' ? (
    <Figure isWords figure={texts.costComing} note={pricedFor} />
  ) : (
    <Figure isWords figure={texts.noPrice} note={texts.noPriceText} />
  );
}

function RatingFigure({ state, answer }: Answered<ReviewSummary>) {
  const texts = useTexts('providerSearch');
  const score = averageOf(answer);
  // An unknown count becomes 0, which leads to the words for no reviews below.
  const count = numberOf(answer?.reviewsCount) ?? 0;
  // The blanks keep the lines for figure and note in place, so the card doesn't jump when the
  // rating arrives.
  if (state === 'loading') return <Figure title={texts.patientsGive} figure=" " note=" " />;
  if (state !== 'shown') return <Figure title={texts.patientsGive} isWords figure={texts.reviewsMissing} />;
  // Both are needed, since a score without a count can't be put in context. With both, a score of
  // 4 reads "4.0".
  if (!count || score === null) return <Figure isWords figure={texts.noReviews} />;
  const reviews = fill(texts.inReviews, { count });
  return <Figure title={texts.patientsGive} figure={score.toFixed(1)} stars={score} note={reviews} />;
}

interface FiguresProps extends CostFigureProps {
  /** Omitted if there are no reviews for this provider. */
  rating?: Answered<ReviewSummary>;
}

/** The two figures that members compare: the price and the rating. */
export function Figures({ rating, ...cost }: FiguresProps) {
  const hasPrices = cost.costs.network.is !== 'planEnded';
  // Avoids drawing an empty card. With just one figure, flex lets it fill the whole width.
  if (!hasPrices && !rating) return null;
  return (
    <Card style={styles.figures}>
      {hasPrices ? <CostFigure {...cost} /> : null}
      {rating ? <RatingFigure {...rating} /> : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  figures: { flexDirection: 'row', flexWrap: 'wrap', padding: 0, overflow: 'hidden' },
  /**
   * Each figure has a line at its top and left. Those at the card's edges are clipped, so only lines between figures
   * are visible.
   */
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
