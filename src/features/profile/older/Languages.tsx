import { AppHeader } from '@/components/page/AppHeader';
import { useTexts } from '@/member/texts';
import PreferredContactLanguage from '../aboutMe/PreferredContactLanguage';

/** Older accounts have a page for each language, and one for both. */
export default function Languages() {
  const { preferedLanguageMenuLabel } = useTexts('myAccount');
  return (
    <>
      <AppHeader text={preferedLanguageMenuLabel} />
      <PreferredContactLanguage />
    </>
  );
}
