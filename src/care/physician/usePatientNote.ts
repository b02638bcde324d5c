import { useTexts } from '@/member/texts';
import type { ProviderFacts } from '../selectors';

/** Advice for choosing a physician who doesn't accept all patients. */
export function usePatientNote({ acceptingNewPatients: takes }: ProviderFacts): string | undefined {
  const { askOffice } = useTexts('careTeam');
  const { acceptingPatients } = useTexts('providerSearch');
  return takes && takes !== acceptingPatients ? `${takes}. ${askOffice}` : undefined;
}
