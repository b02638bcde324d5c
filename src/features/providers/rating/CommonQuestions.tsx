/*
 * Draws the first page of the review form: a screen name, two star ratings, a recommendation and a
 * scale from 0 to 10. It holds no state. Values, errors and changes go through the form that the
 * parent passes in, and nameError brings in a complaint about the name from outside the form's own
 * errors. countStars is exported because the optional questions report their stars the same way.
 */
import { StyleSheet, View } from 'react-native';
import { AppInput } from '@/components/form/AppInput';
import { ErrorMessage } from '@/components/form/ErrorMessage';
import { RadioButtons } from '@/components/form/RadioButtons';
import { Rating } from '@/components/form/Rating';
import { Slider } from '@/components/form/Slider';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import { fill } from '@/texts/fill';
import type { RatingForm } from './useRating';

/**
 * The highest value of the slider, which is also printed at its right end.
 */
const MOST = 10;
const SCREEN_NAME_LENGTH = 30;

/**
 * The number follows the words without a space, so four stars are sent as “star rating4”.
 */
export const countStars = (stars: number) =>
  sendEvent('provider detail scenario', 'provider', `star rating${stars}`);

/** The five questions that are part of every review. */
export function CommonQuestions({ form, nameError }: Pick<RatingForm, 'form' | 'nameError'>) {
  const texts = useTexts('providerRatingAndReviews');
  const { yes, no } = useTexts('providerSearch');
  const { values, errors, change, field } = form;
  // Null means not answered yet, which has to stay distinct from 0, the lowest answer. The slider
  // stands at 0 in both cases, and only the text beside it tells them apart.
  const { scale } = values;
  // Returns the handler for one of the two ratings. It reports the stars, then changes just the
  // field of that name.
  const rate = (name: 'experienceRating' | 'environmentRating') => (stars: number) => {
    countStars(stars);
    change({ [name]: stars });
  };
  // For the screen name, error comes after the spread of field and so overrides an error in it.
  // The form's own message goes before nameError.
  return (
    <>
      <AppInput
        label={`${texts.screenName} *`}
        hint={texts.screenNameHint}
        maxLength={SCREEN_NAME_LENGTH}
        {...field('memberScreenName')}
        error={errors.memberScreenName ?? nameError}
      />
      <Rating
        title={texts.experienceQuestion}
        isRequired
        rating={values.experienceRating}
        error={errors.experienceRating}
        onRate={rate('experienceRating')}
      />
      <Rating
        title={texts.environmentQuestion}
        isRequired
        rating={values.environmentRating}
        error={errors.environmentRating}
        onRate={rate('environmentRating')}
      />
      <RadioButtons
        title={`${texts.wouldRecommend} *`}
        options={[
          { value: 'Y', label: yes },
          { value: 'N', label: no },
        ]}
        columns={2}
        selected={values.recommend}
        onSelect={recommend => change({ recommend })}
        error={errors.recommend}
      />
      <View>
        <AppText variant="bodyBold">{`${texts.scale} *`}</AppText>
        <Slider
          label={texts.scale}
          valueText={scale === null ? texts.noScaleValue : fill(texts.scaleValue, { value: scale })}
          value={scale ?? 0}
          highest={MOST}
          byKnob
          onChange={value => change({ scale: value })}
          // 0 is a valid answer, so touching the slider and leaving it there counts.
          onEnd={() => scale === null && change({ scale: 0 })}
        />
        <View style={styles.ends}>
          <AppText variant="note">0</AppText>
          <AppText variant="bodyBold">
            {scale === null ? texts.noScaleValue : fill(texts.scaleValue, { value: scale })}
          </AppText>
          <AppText variant="note">{MOST}</AppText>
        </View>
        <ErrorMessage>{errors.scale}</ErrorMessage>
      </View>
    </>
  );
}

const styles = StyleSheet.create({ ends: { flexDirection: 'row', justifyContent: 'space-between' } });
