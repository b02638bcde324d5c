/** What a member should know before reading a list of providers. */
export interface ResultNoticeTexts {
  /** Opens the notices: the first if they are only about referrals, the second if there is more. */
  needReferral: string;
  goodToKnow: string;
  /** A link, the rest of its sentence, and the address of its page. */
  networkLink: string;
  networkNotice: string;
  networkPage: string;
  noReferral: string;
  /** Replaces these if the plan's partners pay for the care. */
  partnerNotice: string;
  /** Replaces it for plans without a network. */
  anywhereNotice: string;
  /** Follows either if the member asked for video visits, because partners can't be searched for these. */
  partnerVideoNotice: string;
  /** Above a very long list. */
  threeHundredresultsBannerNative: string;
  providerL1IndicatorDesc: string;
  /** Shown while the member searches for a test that earns a reward. */
  rewardsShoppableTitle: string;
  rewardsMriContent: string;
  rewardsCtScanContent: string;
  rewardsBaseContent: string;
  virtualVisit: string;
  erBanner: string;
  totalCarePlusProgramSubDescription: string;
  /**
   * After a change to the care team. The provider's name is inserted between the first text and the one about the
   * change.
   */
  careTeamLead: string;
  careTeamAdded: string;
  careTeamRemoved: string;
  careTeamNote: string;
  careTeamLink: string;
  addCareteamError: string;
  /** Below the list. */
  appointmentSchedNoteLine1: string;
  appointmentSchedNoteLine2a: string;
  appointmentSchedNoteLine2b: string;
  appointmentSchedNoteLine2c: string;
  appointmentSchedNoteLine3: string;
  appointmentSchedNoteLine4: string;
  appointmentSchedNoteLine5: string;
  ostrelaDisclaimer: string;
}

/** For the partner's care centers. */
export interface PartnerNoticeTexts {
  specialistBanner: string;
  emergencyBanner: string;
}

/** Above a list of pharmacies. The pieces form one text, with every second piece in bold. */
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

/** Below estimated prices. Empty texts are left out. */
export type PriceNoticeTexts = Readonly<
  Partial<Record<`providerSearchDisclaimer${1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9}`, string>>
>;
