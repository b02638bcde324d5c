/**
 * Describes the texts of a rewards page: an introduction, how to claim, what the rewards are
 * worth, the programme, and contact and legal texts. Visits and tests are lists of the same small
 * shape, a title with a subtitle, and both parts are required.
 */
interface Step {
  title: string;
  subTitle: string;
}

/** The rewards of members with Medicare: dollars on a card that they already have. */
export interface HealthyRewardsTexts {
  healthyHeader: string;
  healthyLead: string;
  healthyIntro: string;
  healthyJoin: string;
  healthyGo: string;
  /** The programme's own page. */
  healthyProgramLink: string;
  healthyNotYours: string;

  healthyClaimTitle: string;
  healthyClaimFirst: string;
  healthyClaimLink: string;
  /**
   * The type doesn't fix the length, so a language with fewer steps, or none, still compiles.
   */
  healthyClaimSteps: readonly string[];

  healthyValueTitle: string;
  healthyValueText: string;
  healthyValueMore: string;
  healthyValueButton: string;

  healthyProgramTitle: string;
  healthyProgramText: string;
  healthyProgramLinkText: string;
  healthyVisits: readonly Step[];
  healthyTests: readonly Step[];
  healthyClosing: string;

  healthyContactTitle: string;
  healthyContactText: string;
  healthyTerms: string;
  healthyTermsLinkText: string;
  healthyTermsLink: string;
  healthyRightsLinkText: string;
  healthyRightsLink: string;
}
