import type { Chosen, SpecialistType } from '../calls/filterState';
import { ALL_IN_SPANISH, ALL_SPECIALTIES, DENTAL_CARE } from '../kinds/codes';

/** The only network of dental-only plans. */
export const DENTAL_NETWORK = 'DC';

/** The subject of the search, according to the current filters. */
interface Subject {
  ChangeSelectedProviderType: Chosen | null;
  ChangeSelectedSpecialistType: SpecialistType | null;
  behaviorTreatmentOption?: string | null;
}

const textOf = (value: Chosen['value'] | undefined) => (value ? String(value) : null);

/** The code for the kind of provider. Dental plans have only one kind. */
export function getCategoryCode(subject: Subject, networkList?: string | null): string | null {
  const { ChangeSelectedProviderType: kind, ChangeSelectedSpecialistType: specialist } = subject;
  if (networkList === DENTAL_NETWORK) return DENTAL_CARE;
  return subject.behaviorTreatmentOption || specialist?.categoryCode || textOf(kind?.value);
}

/** The code for the specialty. Null for conditions and procedures, which several specialties treat. */
export function getSubCategoryCode({ ChangeSelectedSpecialistType: specialist }: Subject): string | null {
  if (!specialist || specialist.type === 'condition' || specialist.type === 'procedure') return null;
  if (specialist.value === ALL_IN_SPANISH) return ALL_SPECIALTIES;
  return specialist.code || textOf(specialist.value);
}
