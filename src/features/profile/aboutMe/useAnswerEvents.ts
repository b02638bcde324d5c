import { useContext } from 'react';
import { useLanguage } from '@/member/useLanguage';
import { useTrackPress } from '@/member/useTrackPress';
import { type CountedEvent, sendEvent } from '@/services/analytics';
import { eventCode } from '../eventCode';
import { PersonNumber } from './person';

type Setting = 'ethnicity' | 'ethnicity origin' | 'race' | 'race origin' | 'education' | 'disability status';

const SCENARIO = 'my account scenario';
/** The events on the page about another person. */
const OTHERS: Readonly<Partial<Record<Setting, CountedEvent>>> = {
  ethnicity: [SCENARIO, 'accept', 'user updated ethnicity options'],
  race: [SCENARIO, 'accept button', 'user updated race options'],
  'disability status': [SCENARIO, 'submit', 'answerd disability questions'],
};

/** Only the plan's own log includes the member's answers. Other events only say which question was answered. */
export function useAnswerEvents() {
  const trackPress = useTrackPress();
  const isOwn = useContext(PersonNumber) === undefined;
  const spoken = `${useLanguage()}-us`;
  return {
    tell(event: string, answer = '') {
      if (isOwn)
        trackPress({
          capability: 'MY_ACCOUNT',
          subCapability: 'PERSONAL_INFORMATION_DEMOGRAPHICS',
          subSubCapability: event + eventCode(answer),
        });
    },
    count(setting: Setting) {
      const language = setting === 'disability status' ? { language: spoken, page_language: spoken } : null;
      const other = OTHERS[setting];
      if (isOwn) sendEvent('edit_account', { account_setting: `set ${setting}`, ...language });
      else if (other) sendEvent(...other);
    },
    countCancel() {
      if (!isOwn) sendEvent(SCENARIO, 'cancel button', 'user doesn’t made any change');
    },
  };
}
