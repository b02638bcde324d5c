import { useTrackPress } from '@/member/useTrackPress';
import { sendEvent } from '@/services/analytics';

const codeOf = (text: string) =>
  text
    .replace(/[^A-Za-z0-9 ]/g, '')
    .toUpperCase()
    .replace(/ +/g, '_');

/** The plan's own log knows the answers. Everybody else learns only which question was answered. */
export function useAnswerEvents() {
  const trackPress = useTrackPress();
  return {
    tell: (event: string, answer = '') =>
      trackPress({
        capability: 'MY_ACCOUNT',
        subCapability: 'PERSONAL_INFORMATION_DEMOGRAPHICS',
        subSubCapability: event + codeOf(answer),
      }),
    count: (account_setting: string) => sendEvent('edit_account', { account_setting }),
  };
}
