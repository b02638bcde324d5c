import { type Operation, operationsOf } from '../operation';

const { get } = operationsOf('older');

/** What the older platform shows this member and allows them to do. */
interface VisibilityRules {
  segment?: 'U65' | 'O65';
  planType?: string;
  planName?: string;
  ruleKey?: string;
  wellnessEntity?: string;
  isPreBillPlanRenewed?: boolean;
  isO65MedSuppPlan?: boolean;
  isPCPTieringEligible?: boolean;
  isStateGroup?: boolean;
}

interface DefaultContract {
  contractID: string;
  hccId: string;
  type?: 'HEALTH' | 'DENTAL';
  planId?: string;
  groupIpa?: number | string;
  isEmployeeGroup?: boolean;
  isASOGroup?: boolean;
  isMPP?: boolean;
  isZididavGroupMember?: boolean;
  homeAddress?: {
    addressline1: string;
    addressline2?: string;
    city: string;
    state: string;
    zipCode: string;
    countyCode?: string;
    countyName?: string;
  };
}

interface MemberObject {
  memberId?: string;
  cipId?: string;
  defaultContract?: Pick<DefaultContract, 'type'>;
  /** A web page that welcomes new members. */
  welcomeURL?: string;
  welcomeErrorURL?: string;
}

/** The member's record on the older platform. */
export interface OlderMember {
  cipId: string;
  username: string;
  termsOfUse: boolean;
  visibilityRules: VisibilityRules;
  visibleDashboard: string[];
  defaultContract: DefaultContract;
  logoutUrl: string | null;
  /** Sent with each search for a pharmacy. */
  memberSearchRequest: Record<string, unknown> | null;
  memberObject: MemberObject;
}

export const olderMemberOperations = {
  getMember: get<void, OlderMember>('/member'),
} satisfies Record<string, Operation>;
