/** Seeing a doctor by video, and the partners who offer it. */
export interface VirtualHealthTexts {
  virtualVisitsTitle: string;
  virtualVisitsHeroText: string;
  /** Followed by a date. */
  virtualVisitsBanner: string;
  /** The notice of the older pages. */
  virtualVisitsBannnerHeader: string;
  virtualVisitsBanner01: string;
  virtualVisitsBanner02: string;
  /** Each partner: what it is for, its button, and its page. */
  virtualVisitsTeladocTitle: string;
  virtualVisitsTeladocText: string;
  virtualVisitsTeladocCTA: string;
  virtualVisitsTeladocCTALink: string;
  virtualVisitsZerozuzTitle: string;
  virtualVisitsZerozuzText: string;
  virtualVisitsZerozuzCTA: string;
  virtualVisitsZerozuzCTALink: string;
  virtualVisitsEmployerPreferredProviderTitle: string;
  virtualVisitsEmployerPreferredProviderText: string;
  virtualVisitsEmployerPreferredProviderCTA: string;
  virtualVisitsEmployerPreferredProviderCTALink: string;
  virtualVisitsOrsendaGeneralTitle: string;
  virtualVisitsOrsendaGeneralText: string;
  virtualVisitsOrsendaGeneralCTA: string;
  virtualVisitsOrsendaGeneralCTALink: string;
  virtualVisitsAmwellTitle: string;
  virtualVisitsAmwellText: string;
  virtualVisitsAmwellCTA: string;
  virtualVisitsAmwellCTALink: string;
  virtualVisitsMentalHealthTitle: string;
  virtualVisitsMentalHealthText: string;
  virtualVisitsMentalHealthCTA: string;
  virtualVisitsNurseTitle: string;
  virtualVisitsNurseText: string;
  virtualVisitsNursePhone: string;
  noVirtualVisits: string;
  noVirtualVisitsText: string;
}
