/*
 * Describes the texts about preventive care, staying well and living with a condition; these are
 * types only, so nothing here exists at run time. `GuidelineTexts` holds rows to choose from, each
 * with its age range and sex beside the wording, while the other two interfaces are flat sets of
 * labels and addresses. `WellnessTexts` is merged into `CareLaunchTexts`, so its keys share one
 * namespace with the tasks, the checklist and the first page. `CareConditionTexts` isn't part of
 * that merge and has keys of the same name, such as `sectionThreeHeader`, for texts of its own.
 */
import type { With } from './fill';

/** The preventive care that people of a certain age and sex should have. */
export interface Guideline {
  /** In whole years, both included. */
  from?: number;
  /**
   * With `from` 45 and `to` 49, somebody stays in the range until their 50th birthday. Either
   * limit can be absent, and the type doesn't check that they are in order.
   */
  to?: number;
  /** Left out if it is for everybody. */
  sex?: 'Male' | 'Female';
  /** A title, sometimes an introductory phrase, and points separated by "•". */
  description: string;
  descriptionTwo?: string;
}

export interface GuidelineTexts {
  /**
   * The list is read-only but the fields of its rows aren't, so copy a row before changing it.
   */
  rows: readonly Guideline[];
}

/** Staying well. */
export interface WellnessTexts {
  healthAndWellnessTitle: string;
  sectionOneTitle: string;
  sectionOneText: string;
  sectionOneUpdatedCardButtonText: string;
  sectionOneCardButtonTextCompleted: string;
  sectionOneCardButtonTextURL: string;
  sectionOneCardButtonTextURLCompleted: string;
  /** For members who should find a doctor first. */
  findDoctorTitle: string;
  findDoctorText: string;
  findDoctorButton: string;
  dsnpTitle: string;
  dsnpBody: string;
  dsnpCTAButton: string;
  healthAndWellnessVideosTitle: string;
  healthAndWellnessVideosContent: string;
  guidelinesTitle: string;
  /**
   * Has places for a name and an age, whereas `guidelinesWho` and `guidelinesNone` are plain
   * texts.
   */
  guidelinesFor: With<'name' | 'age'>;
  guidelinesWho: string;
  guidelinesNone: string;
  healthyLivingPlan: string;
  guidelinesLearnMore: string;
  /** The second brand shows on its website what check-ups earn. */
  guidelinesLinkout: string;
  pointsTitle: string;
  pointScreenings: string;
  pointCondition: string;
  pointWeight: string;
  pointWeightURL: string;
  pointFood: string;
  pointFoodURL: string;
  pointSubstances: string;
  pointWellbeing: string;
  sectionThreeHeader: string;
  sectionThreeSubHeader: string;
  sectionThreeFirstButtonText: string;
  sectionThreeFirstButtonTextURL: string;
  sectionThreeSecondButtonText: string;
  sectionThreeSecondButtonTextURL: string;
  sectionFourHeader: string;
  sectionFourFirstProgramTitle: string;
  sectionFourFirstProgramText: string;
  sectionFourFirstProgramLinkText: string;
  sectionFourFirstProgramLinkTextURL: string;
  sectionFourSecondProgramTitle: string;
  sectionFourSecondProgramText: string;
  sectionFourSecondProgramLinkText: string;
  sectionFourSecondProgramLinkTextURL: string;
  /**
   * The "M" keys cover only part of each program: the first has no address of its own, the second
   * has an address but no link text. Code that appends "M" to a key has to allow for these gaps.
   */
  sectionFourFirstProgramTitleM: string;
  sectionFourFirstProgramTextM: string;
  sectionFourFirstProgramLinkTextM: string;
  sectionFourSecondProgramTitleM: string;
  sectionFourSecondProgramTextM: string;
  sectionFourSecondProgramLinkTextURLM: string;
  /**
   * Here the link text has a "P" variant and the address has none; for the third program it is the
   * other way round.
   */
  sectionFourSecondProgramTitleP: string;
  sectionFourSecondProgramTextP: string;
  sectionFourSecondProgramLinkTextP: string;
  sectionFourThreeProgramTitle: string;
  sectionFourThreeProgramTitleP: string;
  sectionFourThreeProgramTextP: string;
  sectionFourThreeProgramLinkTextURLP: string;
  sectionFourThreeProgramText: string;
  sectionFourThreeProgramLinkText: string;
  sectionFourThreeProgramLinkTextURL: string;
  sectionFourLinkText: string;
  sectionFourLinkTextURL: string;
  sectionFiveHeader: string;
  sectionFiveSubHeader: string;
  sectionFiveButtonText: string;
  newsTitle: string;
  newsText: string;
  newsLinkText: string;
  newsLinkURL: string;
}

/** Feeling well, and living with a condition. */
export interface CareConditionTexts {
  pageTitle: string;
  heroTitle: string;
  heroText: string;
  heroButton: string;
  /** A phone number or an address. */
  heroTarget: string;
  benefitsTitle: string;
  benefitOne: string;
  benefitTwo: string;
  benefitThree: string;
  mentalCTATitle: string;
  mentalCTABody: string;
  scheduleNowCTAm: string;
  /**
   * Required as well as `sectionThreeHeader`, so both wordings must be supplied.
   */
  sectionThreeHeaderNew: string;
  sectionThreeSubHeaderNew: string;
  sectionThreeButtonText: string;
  /** What doctors recommend to people with a condition. */
  sectionFourHeader: string;
  estimatedCost: string;
  rewards: string;
  lastVisit: string;
  scheduleNow: string;
  /** The partner's site for appointments. */
  lucetURL: string;
  sectionThreeHeader: string;
  sectionThreeSubHeader: string;
  sectionThreeFirstButtonText: string;
  sectionThreeFirstButtonTextURL: string;
  sectionThreeSecondButtonText: string;
  sectionThreeSecondButtonTextURL: string;
  programsTitle: string;
  sectionSixFirstProgramTitle: string;
  sectionSixFirstProgramText: string;
  sectionSixFirstProgramLinkText: string;
  providerTitle: string;
  providerText: string;
  providerButton: string;
  sectionFiveHeader: string;
  sectionFiveSubHeader: string;
  sectionFiveButtonText: string;
  sectionFiveButtonURL: string;
  sectionEightTitle: string;
  sectionEightText: string;
  sectionEightSecondArticleLinkText: string;
  sectionEightSecondArticleLinkURL: string;
}
