/*
 * Shows one of three topics as a title and a run of paragraphs. The topic's name is also the key
 * of its title in the texts, so a new topic needs a text under the same name as well as an entry
 * in the table.
 */
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';

export type Explained = 'howCalculated' | 'faq' | 'ratingDetails';

/** Explains the figures: how the score is calculated, common questions, and what patients rate. */
export function Explanation({ of }: { of: Explained }) {
  const texts = useTexts('providerRatingAndReviews');
  const paragraphs = {
    howCalculated: [
      texts.calculationDescription,
      texts.calculationCriteria,
      texts.calculationDescription2,
      texts.calculationDescription3,
      texts.calculationDescription4,
      texts.calculationDescriptionPoor,
      texts.calculationDescriptionFair,
      texts.calculationDescriptionExcellent,
      texts.calculationDescriptionTotal,
      texts.calculationDescriptionDivide,
    ],
    faq: texts.faqText.split('\n'),
    ratingDetails: texts.ratingDetailsText.split('\n'),
  }[of];
  // Empty paragraphs go before places are counted, so a blank line doesn't upset the alternation
  // of bold and plain: "Q1\nA1\n\nQ2" still puts Q2 at place 2, in bold. Paragraphs are their own
  // keys and must differ.
  return (
    <>
      <AppText variant="title">{texts[of]}</AppText>
      {paragraphs.filter(Boolean).map((paragraph, place) => (
        <AppText key={paragraph} variant={of === 'faq' && place % 2 === 0 ? 'bodyBold' : 'body'}>
          {paragraph}
        </AppText>
      ))}
    </>
  );
}
