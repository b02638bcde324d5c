import { myAccount } from '@/member/account';
import type { OutsideApp } from '@/services/member/account';

const { actions } = myAccount;

/** An app can read the data until the plan says that this has ended. */
export const isStopped = (app: OutsideApp): app is OutsideApp & { Status: 'stopped' | 'expired' } =>
  app.Status === 'stopped' || app.Status === 'expired';

/** For `useChange`. Only the plan's list proves that an app has stopped. */
export const stopRequests = (id: string) => ({
  request: actions.deleteThirdPartyAppsRequest({ id }),
  look: actions.getThirdPartyAppsRequest({}),
  isDone: (root: object) =>
    myAccount
      .read(root)
      .getThirdPartyAppsSuccess?.data.apps?.some(app => app.id === id && !isStopped(app)) === false,
});
