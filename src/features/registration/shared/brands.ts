import { showAlert } from '@/components/feedback/showAlert';
import { useCall } from '@/components/outside/useCall';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { fill } from '@/texts/fill';
import { phones } from '@/texts/phones';
import { brand, isPellar, otherBrand } from '@/themes/brand';

/** The brand of a person's plans, as sent by the plan: "CV", "pellar" or "MULTI". */
type Indicator = string | undefined;

/** Whether this app may create an account or reset the password for these plans. */
export const mayReset = (indicator: Indicator) =>
  !indicator || (isPellar ? indicator !== 'CV' : ['CV', 'MULTI'].includes(indicator));

/** Whether this app may show the user id for these plans. */
export const mayTellUserId = (indicator: Indicator) =>
  !indicator ||
  indicator.toLowerCase() === brand.appId.toLowerCase() ||
  (!isPellar && ['CV', 'MULTI'].includes(indicator));

/** Says that the person's plan has its own app, with a link to a web page if there is one. */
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
