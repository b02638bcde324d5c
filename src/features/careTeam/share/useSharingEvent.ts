import { useTrackPress } from '@/member/useTrackPress';
import { useModule } from '@/navigation/useModule';

/** Formats a text such as "view edit access" as the back end logs it: VIEW_EDIT_ACCESS. */
const getSortedString = (text: string) =>
  text
    .replace(/[^A-Za-z0-9\-/ ]/g, '')
    .toUpperCase()
    .replace(/[-/ _]+/g, '_');

/** Logs what members do when they share their plan. The older pages have no such log. */
export function useSharingEvent() {
  const trackPress = useTrackPress();
  const isOlder = useModule().layout === 'frog';
  return (text: string) =>
    !isOlder &&
    trackPress({
      capability: 'MY_ACCOUNT',
      subCapability: 'CAREGIVERS_LANDING_PAGE',
      subSubCapability: getSortedString(`CAREGIVERS ${text}`),
    });
}
