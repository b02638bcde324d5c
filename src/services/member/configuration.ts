/** One entry of the member's navigation: a section, a group in it, or a destination. */
export interface NavigationItem {
  key: string;
  title?: string;
  link?: string | { en: string; es: string };
  type?: string;
  disclaimer?: boolean;
  subNav?: NavigationItem[];
}

export type AccessRight = 'edit' | 'view' | '';

/** What a member's contract is and what the app shows for it. */
export interface MemberConfiguration {
  externalPartyId?: string;
  partyId?: string;
  tenantId?: string;
  contractStatus?: string;
  flags: Readonly<Record<string, boolean | undefined>>;
  email?: { email: string; verified: boolean };
  data: {
    tabItems?: { key: string }[];
    navigation?: NavigationItem[];
    navigationKeys?: { keys: NavigationKey[] };
    memberView?: { contract?: { effectiveDate?: string }; demographicInfo?: { firstName?: string } };
  };
}

/** Which route a key of the configuration opens. */
export interface NavigationKey {
  mainKey: string;
  relativeKeys: string[];
  componentRoutes: string[];
}

/** The configuration of the person that the signed-in caregiver acts for. */
export interface DelegateConfiguration {
  flags: Readonly<Record<string, boolean | undefined>>;
  delegateAccess?: AccessRight;
  data: Pick<MemberConfiguration['data'], 'memberView'>;
}
