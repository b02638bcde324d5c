/** Types of care, by the back end's names. */
export interface CareKindTexts {
  primaryCare: string;
  specialists: string;
  behavioralHealth: string;
  facilities: string;
  pharmacy: string;
  dental: string;
  triageSpecialist: string;
  vision: string;
  supportServices: string;
  mentalHealthProfessional: string;
  mentalHealthFacility: string;
  addictionTreatmentFacility: string;
  hospitalFacility: string;
  labTesting: string;
  'x-RayImaging': string;
  mentalWellBeingSupportService: string;
  preferredProvider: string;
  costEstimate: string;
  /** Types of treatment whose price can be estimated. */
  imagingsos: string;
  immunizationsos: string;
  labssos: string;
  surgerysos: string;
  officevisitsos: string;
}
