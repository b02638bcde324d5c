/*
 * Draws the optional questions of one section, with the control that fits the type of each answer.
 * The answers of all sections share the object more in the form, where placeOf gives the key for a
 * question. Reading and changing an answer both go through that key, so they must use the same
 * one.
 */
import { SectionHeading } from '@/components/cards/SectionHeading';
import { DropDownButton } from '@/components/form/DropDownButton';
import { RadioButtons } from '@/components/form/RadioButtons';
import { Rating } from '@/components/form/Rating';
import { useTexts } from '@/member/texts';
import type { ReviewQuestion } from '@/services/member/reviews';
import { placeOf, type QuestionSection } from './answers';
import { countStars } from './CommonQuestions';
import type { RatingForm } from './useRating';

/**
 * The parent passes the section of the current page, while the form holds the answers of all of
 * them.
 */
interface SectionQuestionsProps extends Pick<RatingForm, 'form'> {
  section: QuestionSection;
}

/** Additional questions from the back end, all of which are optional. */
export function SectionQuestions({ section, form }: SectionQuestionsProps) {
  const texts = useTexts('providerRatingAndReviews');
  const { yes, no } = useTexts('providerSearch');
  const { more } = form.values;

  const draw = (question: ReviewQuestion) => {
    const { id, question: title, answerOptions } = question;
    // Without a place, the question is still drawn, but nothing is read or stored for it.
    const place = placeOf(section.id, question);
    const given = place && more[place];
    // The earlier answers are copied into the new object, because change receives more as a whole.
    // Without them, one answer would discard the others.
    const answer = (value: string | number | boolean) =>
      place && form.change({ more: { ...more, [place]: value } });
    switch (question.answerType) {
      // The label itself is stored as the answer, as the options are plain texts.
      case 'choice':
        return (
          <DropDownButton
            key={id}
            title={title}
            entries={(answerOptions ?? []).map(label => ({ label }))}
            selected={typeof given === 'string' ? given : undefined}
            onSelect={({ label }) => answer(label)}
            placeholder={texts.select}
          />
        );
      // False is a real answer here, so given is passed on as it is and not tested for being
      // truthy.
      case 'boolean':
        return (
          <RadioButtons
            key={id}
            title={title}
            options={[
              { value: true, label: yes },
              { value: false, label: no },
            ]}
            columns={2}
            selected={given}
            onSelect={answer}
          />
        );
      // Anything but a number shows as 0 stars, which means not rated yet.
      case 'rate':
        return (
          <Rating
            key={id}
            title={title}
            rating={typeof given === 'number' ? given : 0}
            onRate={stars => {
              countStars(stars);
              answer(stars);
            }}
          />
        );
      // A question of an unknown type is left out, and the rest of the section still appears.
      default:
        return null;
    }
  };
  return (
    <>
      <SectionHeading title={texts.detailedRating} />
      {section.questions.map(draw)}
    </>
  );
}
