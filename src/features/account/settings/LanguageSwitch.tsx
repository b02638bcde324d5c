/*
 * Shows the app's language as a switch and changes it through the store. The position comes from
 * `useLanguage` and not from the press, so a change that fails leaves the switch where the
 * language is, and an alert tells the member.
 */
import { useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { SwitchRow } from '@/components/form/SwitchRow';
import { changeLanguage } from '@/member/changeLanguage';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { leaveAll } from '@/navigation/unsent';
import { sendEvent } from '@/services/analytics';
import { buildLocales } from '@/texts/locales';

/** On means English. The note is in the other language, for members who need it. */
export function LanguageSwitch() {
  const store = useStore<object>();
  const texts = useTexts('myAccount');
  const { languageNotChanged } = useTexts('hamburgerMenu');
  const language = useLanguage();
  const change = (isEnglish: boolean) =>
    leaveAll(async () => {
      // Logged before the attempt, so failed changes are counted too. Turning the switch off logs
      // `spanish_yes` and asks for `es`.
      sendEvent('settings scenario', isEnglish ? 'english_yes' : 'spanish_yes', 'language');
      if (!(await changeLanguage(store, isEnglish ? 'en' : 'es'))) showAlert({ message: languageNotChanged });
    });
  return (
    <SwitchRow
      title={texts.appLanguage}
      value={buildLocales('languages')[language]}
      note={texts.otherLanguage}
      bold
      isOn={language === 'en'}
      onChange={change}
    />
  );
}
