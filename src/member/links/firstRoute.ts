import { getRoute } from '@/services/platform';
import { login } from '@/session/login';
import { isPlanOpen } from '@/session/settings';
import { dashboard } from '../dashboard';
import { getCaregiverStatus, getOrvStatus } from '../plan/contracts';
import { member } from '../plan/olderMember';
import { tou } from '../tou';

/** Caregivers accept the terms and see the introduction for themselves, not for the person they help. */
const getFlags = (root: object) => {
  const { config, getDelegateConfigSuccess } = dashboard.read(root);
  return getCaregiverStatus(root) ? getDelegateConfigSuccess?.flags : config?.flags;
};

/** Whether the member still has to accept the first terms. Known once the session has started. */
export function getLacksFirstTerms(root: object) {
  const flags = isPlanOpen(root) && getFlags(root);
  return Boolean(flags && !flags.touAccepted && !tou.read(root).agreedToFirstTerms);
}

const needsOnBoarding = (root: object) =>
  getOrvStatus(root) &&
  getFlags(root)?.onBoardingFlag === false &&
  (getCaregiverStatus(root) || getRoute() !== 'legacy');

/** The first page after the session has started. */
export function getFirstRoute(root: object): string {
  if (login.read(root).postUpdate?.forceUpdate) return 'forceUpdate';
  if (member.read(root).memberObject.welcomeURL) return 'WelcomeView';
  const { email, verified } = dashboard.read(root).config?.email ?? {};
  // Members without an email address have none to confirm.
  if (email && verified === false && !getCaregiverStatus(root)) return 'pendingEmailVerification';
  return needsOnBoarding(root) ? 'onBoarding' : 'home';
}
