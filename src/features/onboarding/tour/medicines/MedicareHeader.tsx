import { AppButton } from '@/components/buttons/AppButton';
import { useTexts } from '@/member/texts';
import { Lead } from '../blocks/Lead';
import type { TourPageProps } from '../content';
import { useTour } from '../useTour';
import { useComparePrices } from './useComparePrices';

/**
 * Below the heading: the editors' text with a link to compare prices, or else a link to a page with more information.
 */
export function MedicareHeader({ content }: Pick<TourPageProps, 'content'>) {
  const { compareDrugPrices } = useTexts('unBoxYourPlan');
  const { openLink } = useTour();
  const { drugURL, compare } = useComparePrices();
  const { content: lead, buttonText, buttonLink } = content.headerObjMapper[0] ?? {};
  if (!lead && content.descTwo)
    return (
      <>
        <Lead of={content.descTwo} />
        {buttonText ? (
          <AppButton kind="link" startsLeft title={buttonText} onPress={() => openLink(buttonLink)} />
        ) : null}
      </>
    );
  return (
    <>
      <Lead of={lead} />
      {drugURL ? (
        <AppButton kind="link" startsLeft title={compareDrugPrices} onPress={() => compare()} />
      ) : null}
    </>
  );
}
