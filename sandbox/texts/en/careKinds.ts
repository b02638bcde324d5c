/*
 * Names each kind of care in a few words, keyed by the kind. Broad kinds such as facilities stand
 * beside narrower ones such as hospitalFacility. 'x-RayImaging' is quoted because of its hyphen,
 * and is read with brackets, not a dot.
 */
import type { CareKindTexts } from '../../../src/texts/careKinds';

export const careKinds: CareKindTexts = {
  primaryCare: 'Primary care',
  specialists: 'Specialists',
  behavioralHealth: 'Mental health',
  facilities: 'Hospitals, labs and imaging',
  pharmacy: 'Pharmacies',
  dental: 'Dentists',
  triageSpecialist: 'Medical specialists',
  vision: 'Eye care',
  supportServices: 'Therapy and support',
  mentalHealthProfessional: 'Therapists and psychiatrists',
  mentalHealthFacility: 'Mental health centers',
  addictionTreatmentFacility: 'Addiction treatment centers',
  hospitalFacility: 'Hospitals',
  labTesting: 'Labs and tests',
  'x-RayImaging': 'X-rays and imaging',
  mentalWellBeingSupportService: 'Everyday mental wellbeing',
  preferredProvider: 'Doctors your plan prefers',
  costEstimate: 'What care costs',
};
