import { useFindCareEvent } from '@/care/useFindCareEvent';

/** The names in the log for the kinds of care that members choose. */
const STEPS: Readonly<Record<string, string | undefined>> = {
  mentalHealthFacility: 'MENTAL_HEALTH_FACILITY',
  addictionTreatmentFacility: 'ADDICTION_TREATMENT_FACILITY',
  mentalHealthProfessional: 'MENTAL_HEALTH_PROFESSIONAL',
  'x-RayImaging': 'X_RAY_IMAGING',
  urgentCareCenters: 'Urgent_Care',
  pharmacy: 'Pharmacy',
  hospitalFacility: 'Hospital_Facility',
  labTesting: 'Lab_Testing',
  triageSpecialist: 'Specialist',
  mentalWellBeingSupportService: 'Mental_Well-Being_Support_Service',
  vision: 'Vision',
  dental: 'Dental',
  supportServices: 'SUPPORT_SERVICES',
};

/** Logs how a member narrows down a search, by a kind of care or another step. */
export function useTriageEvent() {
  const report = useFindCareEvent();
  return (step: string) => report('Triage', STEPS[step] ?? step);
}
