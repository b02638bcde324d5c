import { type OlderMember, olderMemberOperations } from '@/services/older/member';
import { makeSlice } from '@/slices/makeSlice';

type MemberData = { [Key in keyof OlderMember]: OlderMember[Key] | null };

const NO_DATA: Omit<MemberData, 'memberObject'> & Pick<OlderMember, 'memberObject'> = {
  cipId: null,
  username: null,
  termsOfUse: null,
  visibilityRules: null,
  visibleDashboard: null,
  defaultContract: null,
  logoutUrl: null,
  memberSearchRequest: null,
  memberObject: {},
};

/** The older platform's record of its member. Empty for members of the digital platform. */
export const member = makeSlice(
  'member',
  {
    bearsSession: true,
    state: { ...NO_DATA, markVisitedWelcome: false, isShowCautionBanner: true },
    calls: {
      getMember: {
        request: 'memberRequest',
        success: 'memberSuccess',
        failure: 'memberFailure',
        keys: ['fetching', null, 'error'],
        service: olderMemberOperations.getMember,
        stays: {},
        passes: 'ok+body',
      },
    },
  },
  {
    memberSuccess: (data: OlderMember) => ({ ...data }),
    welcomeRequest: () => ({ markVisitedWelcome: true }),
    cancelCautionBanner: () => ({ isShowCautionBanner: false }),
    clearMemberData: () => ({ ...NO_DATA, error: null, fetching: false }),
  },
);
