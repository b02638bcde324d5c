import { myAccount } from '@/member/account';
import type { OutsideApp } from '@/services/member/account';

const { actions } = myAccount;

export const isStopped = ({ Status }: OutsideApp) => Status === 'stopped' || Status === 'expired';

/** For `useChange`. Only the plan's own list tells that an app has stopped reading. */
export const stopRequests = (id: string) => ({
  request: actions.deleteThirdPartyAppsRequest({ id }),
  look: actions.getThirdPartyAppsRequest({}),
  isDone: (root: object) =>
    myAccount
      .read(root)
      .getThirdPartyAppsSuccess?.data.apps?.some(app => app.id === id && !isStopped(app)) === false,
});
