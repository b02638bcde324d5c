/*
 * Draws the page of the review form where members write their text. Each entry of FIELDS becomes
 * an input connected to the shared form, and the only state kept here is whether the help is open.
 */
import { useState } from 'react';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { WriteReview } from '@/components/form/WriteReview';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { RatingForm } from './useRating';

/**
 * Each name is both the key of the label and the form's field, so it must exist in both. The
 * number is the limit of characters.
 */
const FIELDS = [
  ['headline', 100],
  ['comments', 1000],
  ['pros', 250],
  ['cons', 250],
] as const;

/** The text of the review, which is optional for members who have given stars. */
export function OwnWords({ form }: Pick<RatingForm, 'form'>) {
  const texts = useTexts('providerRatingAndReviews');
  // The help takes the place of the note that the text is optional, so one of them is on show.
  const [showsHelp, setShowsHelp] = useState(false);
  return (
    <>
      <SectionHeading
        title={texts.writeReview}
        link={{ title: texts.howToWrite, onPress: () => setShowsHelp(!showsHelp) }}
      />
      <AppText variant="note">{showsHelp ? texts.howToWriteDescription : texts.optional}</AppText>
      {FIELDS.map(([name, maxLength]) => (
        <WriteReview
          key={name}
          label={texts[name]}
          maxLength={maxLength}
          charactersLeft={texts.charactersLeft}
          {...form.field(name)}
        />
      ))}
    </>
  );
}
