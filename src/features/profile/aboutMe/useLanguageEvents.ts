import { useTrackPress } from '@/member/useTrackPress';
import { sendEvent } from '@/services/analytics';

export type LanguageKind = 'spoken' | 'written';

const PLACE = { capability: 'MY_ACCOUNT', subCapability: 'PERSONAL_INFORMATION_LANGUAGE_PREFERENCES' };

export function useLanguageEvents() {
  const trackPress = useTrackPress();
  return {
    tellOpened: (kind: LanguageKind) =>
      trackPress({ ...PLACE, subSubCapability: `EDIT_${kind.toUpperCase()}_COMMUNICATION` }),
    tellSaved(kind: LanguageKind, language: string) {
      sendEvent('edit_account', { account_setting: `set language ${kind}` });
      const code = `${kind.toUpperCase()}_COMMUNICATION_SAVE_${language.replace(/ +/g, '_')}`;
      trackPress({ ...PLACE, subSubCapability: code });
    },
  };
}
