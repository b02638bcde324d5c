import type { With } from './fill';

/** A word that members may not know, and what it means. */
interface Definition {
  title: string;
  text: string;
}

/** Helps to narrow a search: what kinds of care there are, and who gives them. */
export interface CareGuideTexts {
  /** Beside a box: only who also sees patients by video. */
  bhTriageStep1ProviderCheck: string;
  bhTriageStep1ToolTipLink: string;
  toolTip: string;
  needHelp: string;
  viewDefinitions: string;
  glossary: string;
  specialists: readonly Definition[];
  facilities: readonly Definition[];
  behavioralHealth: readonly Definition[];
  /** Opens what the kind of care on the page is like: one of the three below. */
  whatToExpect: string;
  mentalHealthProfessional: string;
  mentalHealthFacility: string;
  addictionTreatmentFacility: string;
  bhTriageStep1Title: string;
  bhTriageStep1SubTitle1: string;
  /** Who listens on the phone. The event names them where calls are counted. */
  careLines: readonly { title: string; text: string; number: string; event: string }[];
  /** Who treats a "[condition]". */
  conditionTitle: With<'condition'>;
  conditionText: string;
  conditionUnknown: string;
  callNurse: string;
  nurseNumber: string;
}

type Partner =
  | 'rxMatSpecialtyCVSSpecialtyHemophilia'
  | 'rxMatSpecialtyCVSCaremark'
  | 'rxMatSpecialtyLine12GenoaHealthCare';

/** A partner's pages: of the second brand, for members, and for those who help them. */
type PartnerAddresses = Readonly<Record<`${Partner}${'LinkPellar' | 'MemLinkCV' | 'DelLinkCV'}`, string>>;

/** Help of the plan with medicines, beside a search for a pharmacy. */
export interface PharmacyTexts extends PartnerAddresses {
  byMailOrSpecial: string;
  pharmacyResourcesText: string;
  pharmacyResources: string;
  pharmacyResourcesLink: string;
  /** For members with Medicare. */
  pharmacyResourcesLinkOrv: string;
  specialtyTitle: string;
  rxMatSpecialtyCVSSpecialtyHemophilia: string;
  rxMatSpecialtyCVSCaremark: string;
  rxMatSpecialtyLine12GenoaHealthCare: string;
  homeDeliveryTitle: string;
  homeDeliveryStart: string;
  homeDeliveryNote: string;
  homeDeliveryLink: string;
  homeDeliveryLinkOrv: string;
}
