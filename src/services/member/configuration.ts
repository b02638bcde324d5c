/** One entry of the member's navigation: a section, a group in it, or a destination. */
export interface NavigationItem {
  key: string;
  title?: string;
  link?: string | { en?: string; es?: string };
  /** "link" leads to a page of the app. */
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
  /** Teeth are part of the Medicare plan. */
  | 'isIHD'
  /** Visits can be booked in the app. */
  | 'isApptScheduling'
  | 'hraCompleted';

export type MemberFlags = Readonly<Partial<Record<MemberFlag, boolean>>>;

/** A destination that a member may put on the home. */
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
  demographicInfo?: { firstName?: string; lastName?: string; dob?: string };
}

/** What a member's contract is and what the app shows for it. */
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
  /** What the member's group has of a feature. */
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
    /** The route. */
    mainKey: string;
    /** Other keys that lead to it. */
    relativeKeys: string[];
    /** For keys that open a certain screen of the route. */
    componentRoutes: { componentKey: string; route: string }[];
  }[];
}

/** The configuration of the person that the signed-in caregiver acts for. */
export interface DelegateConfiguration {
  flags: MemberFlags;
  delegateAccess?: AccessRight;
  data: Pick<MemberConfiguration['data'], 'memberView'>;
}
