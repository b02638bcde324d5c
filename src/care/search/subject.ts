import type { Chosen, SpecialistType } from '../calls/filterState';
import { DENTAL_CARE } from '../kinds/codes';

/** The only network of plans that are for teeth alone. */
export const DENTAL_NETWORK = 'DC';
const EVERYTHING = 'Todos';

/** What the search is about, as its filters say now. */
interface Subject {
  ChangeSelectedProviderType: Chosen | null;
  ChangeSelectedSpecialistType: SpecialistType | null;
  behaviorTreatmentOption?: string | null;
}

const textOf = (value: Chosen['value'] | undefined) => (value ? String(value) : null);

/** Which kind of provider is looked for. Dental plans know one kind. */
export function getCategoryCode(subject: Subject, networkList?: string | null): string | null {
  const { ChangeSelectedProviderType: kind, ChangeSelectedSpecialistType: specialist } = subject;
  if (networkList === DENTAL_NETWORK) return DENTAL_CARE;
  return subject.behaviorTreatmentOption || specialist?.categoryCode || textOf(kind?.value);
}

/** Which specialty. Conditions and procedures are no specialties: several of them treat those. */
export function getSubCategoryCode({ ChangeSelectedSpecialistType: specialist }: Subject): string | null {
  if (!specialist || specialist.type === 'condition' || specialist.type === 'procedure') return null;
  if (specialist.value === EVERYTHING) return 'All';
  return specialist.code || textOf(specialist.value);
}
