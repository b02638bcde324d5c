/** An entry in the member's navigation: a section, a group in it, or a destination. */
export interface NavigationItem {
  key: string;
  title?: string;
  link?: string | { en?: string; es?: string };
  /** "link" opens a page of the app. */
  type?: string;
  /** The member is told before a link leaves the app. */
  disclaimer?: boolean;
  subNav?: NavigationItem[];
}

export type AccessRight = 'edit' | 'view' | '';

export type MemberFlag =
  | 'medicare'
  | 'isActive'
  | 'isInactive'
  | 'isFuture'
  | 'isEnglish'
  | 'touAccepted'
  | 'onBoardingFlag'
  | 'isHMO'
  | 'isPPO'
  | 'isACA'
  | 'isOnExchange'
  | 'isPreACA'
  | 'isPHI'
  | 'isEgwp'
  | 'isDsnp'
  | 'isMedSupp'
  | 'isMedSuppTrueGroup'
  | 'isMedSuppAdvBD'
  | 'isMedRx'
  | 'isDentalOnly'
  | 'isGroup'
  | 'isGroupDental'
  | 'isStateGroup'
  | 'isStateGroupSubset'
  | 'isEmpGroup'
  | 'isASOGroup'
  | 'isMPP'
  | 'isMPPorASOGroup'
  | 'isTorvaGroup'
  | 'isZerozuzPCP'
  | 'isMyVaska'
  | 'isMyVaskaConnectedCare'
  | 'isGuardian'
  | 'isSubscriber'
  | 'isDependent'
  /** Dental care is part of the Medicare plan. */
  | 'isIHD'
  /** Appointments can be booked in the app. */
  | 'isApptScheduling'
  | 'hraCompleted';

export type MemberFlags = Readonly<Partial<Record<MemberFlag, boolean>>>;

/** A destination that a member can put on the home screen. */
export interface Shortcut {
  key?: string;
  title?: string;
  link?: string;
  url?: string;
  type?: string;
  linkType?: string;
  disclaimer?: boolean;
  isMandatory?: boolean;
  isShortcut?: boolean;
}

export interface MemberView {
  /** "SPOUSE" for a partner on the member's plan. */
  role?: string;
  contract?: { contractID?: string; effectiveDate?: string; financialProductVendor?: string };
  demographicInfo?: { firstName?: string; lastName?: string; dob?: string; gender?: string };
}

/** The member's contract, and what the app shows for it. */
export interface MemberConfiguration {
  externalPartyId?: string;
  partyId?: string;
  tenantId?: string;
  segment?: string;
  /** "PRE" until the plan takes effect. */
  contractStatus?: string;
  planEffectiveDate?: string;
  flags: MemberFlags;
  email?: { email: string; verified: boolean };
  urls?: { chatSpanishFAQ?: string; taxStatements?: string; dentalClaims?: string };
  /** How the member's group is set up for a feature. */
  ruleSet?: { findCareEntrypoint?: { pdm?: boolean } };
  data: {
    tabItems?: { key: string }[];
    navigation?: NavigationItem[];
    navigationKeys?: NavigationKeys;
    springboard?: Shortcut[];
    memberView?: MemberView;
  };
}

/** Which route a key of the configuration opens. */
export interface NavigationKeys {
  keys: {
    /** The key of the route. */
    mainKey: string;
    /** Other keys that open it. */
    relativeKeys: string[];
    /** For keys that open a particular screen of the route. */
    componentRoutes: { componentKey: string; route: string }[];
  }[];
}

/** The configuration of the person for whom the signed-in caregiver acts. */
export interface DelegateConfiguration {
  flags: MemberFlags;
  delegateAccess?: AccessRight;
  data: Pick<MemberConfiguration['data'], 'memberView'>;
}
