import { useTrackPress } from '@/member/useTrackPress';
import { useModule } from '@/navigation/useModule';

/** "view edit access" as the back end counts it: VIEW_EDIT_ACCESS. */
const getSortedString = (text: string) =>
  text
    .replace(/[^A-Za-z0-9\-/ ]/g, '')
    .toUpperCase()
    .replace(/[-/ _]+/g, '_');

/** Counts what members do on the way to sharing their plan, but for the older pages. */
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
