import { createSelector } from 'reselect';
import { myAccount } from '@/member/account';
import { getCategoryList } from '@/member/account/categories';
import { getEmailInfo } from '@/member/account/contacts';
import { getPermissions } from '@/member/account/permissions';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';

const hasApps = (root: object) => Boolean(myAccount.read(root).getThirdPartyAppsSuccess?.data.apps?.length);

const isAbout = (key: string, subject: string) => key.toLowerCase().includes(subject);

/** The categories that this member sees, without those whose page would be empty. */
export const getDigitalCategories = createSelector(
  [getCategoryList, getMemberContractPlanName, hasApps],
  (categories, { isPHI, isSubscriber }, isSharing) =>
    categories.filter(({ key, access }) => {
      if (isAbout(key, 'datasharing') && !isSharing) return false;
      return access && !(isAbout(key, 'caregivers') && (isPHI || isSubscriber === false));
    }),
);

/** The categories that need the member's attention: an address to confirm, or letters that still come on paper. */
export const getWaiting = createSelector(
  [
    getPermissions,
    getEmailInfo,
    (root: object) => myAccount.read(root).getEmailSuccess !== null,
    (root: object) => myAccount.read(root).optInSuccess?.data,
  ],
  (rules, email, isEmailKnown, optIns = []) => {
    const isUnproven = isEmailKnown && !email.verified;
    const isOnPaper = optIns.some(({ type, optIn }) => type === 'EOB' && optIn === false);
    return [
      ...(rules?.contacts?.email === 'edit' && isUnproven ? ['personalInformation'] : []),
      ...(rules?.optIn?.emailOptIn === 'edit' && isOnPaper ? ['communicationPreference'] : []),
    ];
  },
);

/** Categories whose cards show no notes from the plan's menu. */
export const QUIET = [
  'personalInformation',
  'communicationPreference',
  'myPlanInsurance',
  'Caregivers',
  'privacySecurity',
];
