import type { With } from './fill';

/** A term that members may not know, and its meaning. */
interface Definition {
  title: string;
  text: string;
}

/** Helps to narrow down a search: the types of care, and who provides them. */
export interface CareGuideTexts {
  /** Next to a checkbox: only providers who also see patients by video. */
  bhTriageStep1ProviderCheck: string;
  bhTriageStep1ToolTipLink: string;
  toolTip: string;
  needHelp: string;
  viewDefinitions: string;
  glossary: string;
  specialists: readonly Definition[];
  facilities: readonly Definition[];
  behavioralHealth: readonly Definition[];
  /** Opens the description of the type of care on the page: one of the three below. */
  whatToExpect: string;
  mentalHealthProfessional: string;
  mentalHealthFacility: string;
  addictionTreatmentFacility: string;
  bhTriageStep1Title: string;
  bhTriageStep1SubTitle1: string;
  /** Telephone services for people who need somebody to talk to. Calls are counted under the name of the event. */
  careLines: readonly { title: string; text: string; number: string; event: string }[];
  /** The providers who treat a condition. */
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

/** A partner's pages: for the second brand, for members, and for the people who help them. */
type PartnerAddresses = Readonly<Record<`${Partner}${'LinkPellar' | 'MemLinkCV' | 'DelLinkCV'}`, string>>;

/** The plan's help with medicines, shown next to a search for a pharmacy. */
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
