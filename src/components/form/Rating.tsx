/*
 * Asks for a rating with a row of stars that behaves as a group of radio buttons. The parent owns
 * the number: pressing a star reports its count through `onRate`, and the stars are filled again
 * from the new `rating`. Screen readers hear each star as a count in the member's language.
 */
import Star from 'lucide-react-native/icons/star';
import { useId, useRef } from 'react';
import { Pressable, StyleSheet, View, type ViewInstance } from 'react-native';
import { useTranslated } from '@/member/useLanguage';
import { keyStop } from '@/native/input/keyStop';
import { colors } from '@/themes/colors';
import { isTablet, touchSize } from '@/themes/metrics';
import { AppText } from '../text/AppText';
import { MOST_STARS } from '../text/Stars';
import { ErrorMessage } from './ErrorMessage';
import { tiedTo } from './tiedTo';
import { useOpenedField } from './useOpenedField';

interface RatingProps {
  /** The question. */
  title: string;
  /** The number of stars; 0 until the member has answered. */
  rating: number;
  /**
   * Gets 1 or more, so a member can change an answer here but not take it back to 0.
   */
  onRate: (stars: number) => void;
  isRequired?: boolean;
  error?: string;
  disabled?: boolean;
}

/**
 * The indexes start at 0, so one is added: a maximum of 5 gives 1, 2, 3, 4, 5.
 */
const stars = Array.from({ length: MOST_STARS }, (_, place) => place + 1);

const size = isTablet ? 35 : 25;

const english = { of: (count: number) => `${count} of ${MOST_STARS} stars` };
const spanish: typeof english = { of: count => `${count} de ${MOST_STARS} estrellas` };

/** A question answered with one to five stars. */
export function Rating(props: RatingProps) {
  const { title, rating, onRate, isRequired, error, disabled } = props;
  const words = useTranslated(english, spanish);
  const id = useId();
  const errorId = useId();
  // The star that gets the focus for an error: the chosen one, or the first while `rating` is 0.
  const first = useRef<ViewInstance>(null);
  useOpenedField(first);
  // A rating of 3 fills the first three stars, but only the third is checked, as a radio group has
  // one answer. The rating must be a whole number: 3.5 would fill three stars, check none and
  // leave the row without a keyboard stop.
  return (
    <View role="radiogroup" aria-labelledby={id} {...tiedTo(errorId, error)}>
      <AppText id={id} variant="bodyBold" color={error && colors.labelFieldError}>
        {title}
        {isRequired ? ' *' : null}
      </AppText>
      <View style={styles.row}>
        {stars.map(count => (
          <Pressable
            key={count}
            ref={count === Math.max(rating, 1) ? first : undefined}
            role="radio"
            aria-checked={count === rating}
            aria-label={words.of(count)}
            disabled={disabled}
            onPress={() => onRate(count)}
            style={styles.star}
            {...keyStop(count === Math.max(rating, 1))}
          >
            <Star
              width={size}
              height={size}
              strokeWidth={1.6}
              color={colors.core3Standard}
              fill={count <= rating ? colors.core3Standard : 'none'}
              aria-hidden
            />
          </Pressable>
        ))}
      </View>
      <ErrorMessage id={errorId} of={first}>
        {error}
      </ErrorMessage>
    </View>
  );
}

/**
 * Each star is centred in its touch area, and the negative margin moves the row back towards the
 * edge of the title.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginLeft: -8 },
  star: { minWidth: touchSize, minHeight: touchSize, alignItems: 'center', justifyContent: 'center' },
});
