import { AppButton } from '@/components/buttons/AppButton';
import { useTexts } from '@/member/texts';
import { useDetailPage } from './useDetailPage';

/** What the plan asks about the person, on a page that says why. */
export function AboutPerson() {
  const { demographicInformationDesc } = useTexts('myAccount');
  const action = useDetailPage()('demographicInformation', 'edit');
  return <AppButton kind="outlined" {...action} title={demographicInformationDesc} />;
}

export function Languages() {
  const { preferedLanguageDesc } = useTexts('myAccount');
  const action = useDetailPage()('preferedLanguage', 'edit');
  return <AppButton kind="outlined" {...action} title={preferedLanguageDesc} />;
}
