import { showAlert } from '@/components/feedback/showAlert';
import { useCall } from '@/components/outside/useCall';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { fill } from '@/texts/fill';
import { phones } from '@/texts/phones';
import { brand, isPellar, otherBrand } from '@/themes/brand';

/** Whose plans somebody has, as the plan says it: "CV", "pellar" or "MULTI". */
type Indicator = string | undefined;

/** Whether this app may give somebody an account or a new password. */
export const mayReset = (indicator: Indicator) =>
  !indicator || (isPellar ? indicator !== 'CV' : ['CV', 'MULTI'].includes(indicator));

/** Whether this app may tell somebody their user ID. */
export const mayTellUserId = (indicator: Indicator) =>
  !indicator ||
  indicator.toLowerCase() === brand.appId.toLowerCase() ||
  (!isPellar && ['CV', 'MULTI'].includes(indicator));

/** Says that somebody's plan has an app of its own, and offers a page on the web where there is one. */
export function useOtherApp() {
  const texts = useTexts('registration');
  const { cancel, ok } = useTexts('general');
  const call = useCall(ok);
  const app = otherBrand.name;
  return (responseURL?: string) => {
    const open = () => NavigationService.navigate('WebViewPageWithOutTabBar', { responseURL });
    showAlert({
      title: fill(texts.otherAppTitle, { app }),
      message: fill(texts.otherApp, { app }),
      buttons: [
        { title: cancel, cancels: true },
        { title: texts.callNow, onPress: () => call(phones.memberServices.number) },
        ...(responseURL ? [{ title: texts.webRegistration, onPress: open }] : []),
      ],
    });
  };
}
