import { useContext } from 'react';
import { useLanguage } from '@/member/useLanguage';
import { useTrackPress } from '@/member/useTrackPress';
import { sendEvent } from '@/services/analytics';
import { eventCode } from '../eventCode';
import { PersonNumber } from './person';

export type LanguageKind = 'spoken' | 'written';

const PLACE = { capability: 'MY_ACCOUNT', subCapability: 'PERSONAL_INFORMATION_LANGUAGE_PREFERENCES' };

/** Only changes to the member's own languages are logged. */
export function useLanguageEvents() {
  const trackPress = useTrackPress();
  const spoken = `${useLanguage()}-us`;
  const isOwn = useContext(PersonNumber) === undefined;
  return {
    tellOpened(kind: LanguageKind) {
      if (isOwn) trackPress({ ...PLACE, subSubCapability: `EDIT_${kind.toUpperCase()}_COMMUNICATION` });
    },
    tellSaved(kind: LanguageKind, language: string) {
      if (!isOwn) return;
      const account_setting = `set language ${kind}`;
      sendEvent('edit_account', { account_setting, language: spoken, page_language: spoken });
      const code = `${kind.toUpperCase()}_COMMUNICATION_SAVE_${eventCode(language)}`;
      trackPress({ ...PLACE, subSubCapability: code });
    },
  };
}
