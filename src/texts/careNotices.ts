/** What a member should know before they read a list of providers. */
export interface ResultNoticeTexts {
  /** What opens the notices: where they are about referrals alone, and where there is more. */
  needReferral: string;
  goodToKnow: string;
  /** A link, the sentence that goes on after it, and its page. */
  networkLink: string;
  networkNotice: string;
  networkPage: string;
  noReferral: string;
  /** In place of these where partners of the plan pay. */
  partnerNotice: string;
  /** Above a very long list. */
  threeHundredresultsBannerNative: string;
  providerL1IndicatorDesc: string;
  /** While the member looks for a test that brings a reward. */
  rewardsShoppableTitle: string;
  rewardsMriContent: string;
  rewardsCtScanContent: string;
  rewardsBaseContent: string;
  virtualVisit: string;
  erBanner: string;
  totalCarePlusProgramSubDescription: string;
  zerozuzWebLink: string;
  /** After a change to the care team: the provider's name stands between the first text and what happened. */
  careTeamLead: string;
  careTeamAdded: string;
  careTeamRemoved: string;
  careTeamNote: string;
  careTeamLink: string;
  addCareteamError: string;
  /** Under the list. */
  appointmentSchedNoteLine1: string;
  appointmentSchedNoteLine2a: string;
  appointmentSchedNoteLine2b: string;
  appointmentSchedNoteLine2c: string;
  appointmentSchedNoteLine3: string;
  appointmentSchedNoteLine4: string;
  appointmentSchedNoteLine5: string;
  ostrelaDisclaimer: string;
}

/** At the partner's care centers. */
export interface PartnerNoticeTexts {
  specialistBanner: string;
  emergencyBanner: string;
}

/** Above a list of pharmacies. The pieces make one text; every other one is bold. */
export interface PharmacyNoticeTexts {
  allPharmacySearchesBanner1: string;
  allPharmacySearchesBanner2Bold: string;
  allPharmacySearchesBanner3: string;
  allPharmacySearchesBanner4Bold: string;
  allPharmacySearchesBanner5: string;
  allPharmacySearchesBanner6Bold: string;
  allPharmacySearchesBanner7: string;
  allPharmacySearchesBanner8Bold: string;
  allPharmacySearchesBanner9: string;
}

/** The same for Medicare members and for the second brand. */
export interface FindCareBannerTexts {
  rxSearchesBannerPellarandORV1: string;
  rxSearchesBannerPellarandORV2Bold: string;
  rxSearchesBannerPellarandORV3: string;
  rxSearchesBannerPellarandORV4Bold: string;
}

/** Under estimated prices. An empty one is left out. */
export type PriceNoticeTexts = Readonly<
  Partial<Record<`providerSearchDisclaimer${1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9}`, string>>
>;
