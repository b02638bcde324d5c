import { useDispatch } from 'react-redux';
import { useModule } from '@/navigation/useModule';
import { settings } from '@/session/settings';

/** "view edit access" as the back end counts it: VIEW_EDIT_ACCESS. */
const getSortedString = (text: string) =>
  text
    .replace(/[^A-Za-z0-9\-/ ]/g, '')
    .toUpperCase()
    .replace(/[-/ _]+/g, '_');

/** Counts what members do on the way to sharing their plan, but for the older pages. */
export function useSharingEvent() {
  const dispatch = useDispatch();
  const isOlder = useModule().layout === 'frog';
  return (text: string) =>
    !isOlder &&
    dispatch(
      settings.actions.logEventRequest({
        capability: 'MY_ACCOUNT',
        subCapability: 'CAREGIVERS_LANDING_PAGE',
        subSubCapability: getSortedString(`CAREGIVERS ${text}`),
      }),
    );
}
