import { useStore } from 'react-redux';
import { sendAdobeEvent, sendAdobePageView } from '@/services/analytics';
import { settings } from '@/session/settings';
import { getCaregiverStatus, getOrvStatus } from './plan/contracts';
import { getGuardianStatus } from './plan/memberFlags';
import { getDashboardConfig, getMemberContractInfo } from './plan/memberInfo';

const contextOf = (root: object) => ({
  memberContract: getMemberContractInfo(root),
  isGuardian: getGuardianStatus(root),
  isCaregiver: getCaregiverStatus(root),
  externalPartyId: getDashboardConfig(root)?.externalPartyId,
});

interface PageView {
  title: string;
  subSection1: string;
  contentType?: string;
}

/** Reports to the experience platform what a member does, and what kind of member it is. */
export function useExperience(siteSection: 'Account' | 'Unbox' | 'Payments' | 'Rewards' | 'Videos') {
  const { getState } = useStore<object>();
  return {
    sendPageView: (page: PageView) =>
      sendAdobePageView({
        ...page,
        siteSection,
        languagePreference: settings.read(getState()).languagePreference,
        isMedicareMember: getOrvStatus(getState()),
        ...contextOf(getState()),
      }),
    sendExperience: (event: Readonly<Record<string, unknown>>) =>
      sendAdobeEvent({ ...event, ...contextOf(getState()) }),
  };
}
