import { AppButton } from '@/components/buttons/AppButton';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { OnboardingScreens } from '../../screens';
import { Lead } from '../blocks/Lead';
import type { TourPageProps } from '../content';
import { useComparePrices } from './useComparePrices';

/** Under the heading: what the editors say, with the way to compare prices, or else a page that says more. */
export function MedicareHeader({ content }: TourPageProps) {
  const { compareDrugPrices } = useTexts('unBoxYourPlan');
  const { navigate } = useModule<OnboardingScreens>();
  const { drugURL, compare } = useComparePrices();
  const { content: lead, buttonText, buttonLink = null } = content.headerObjMapper[0] ?? {};
  if (!lead && content.descTwo)
    return (
      <>
        <Lead of={content.descTwo} />
        {buttonText ? (
          <AppButton
            kind="link"
            title={buttonText}
            onPress={() => navigate('Disclaimer', { link: buttonLink })}
          />
        ) : null}
      </>
    );
  return (
    <>
      <Lead of={lead} />
      {drugURL ? <AppButton kind="link" title={compareDrugPrices} onPress={() => compare()} /> : null}
    </>
  );
}
