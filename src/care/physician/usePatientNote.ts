import { useTexts } from '@/member/texts';
import type { ProviderFacts } from '../selectors';

/** What to do first at a physician who doesn't take everybody. */
export function usePatientNote({ acceptingNewPatients: takes }: ProviderFacts): string | undefined {
  const { askOffice } = useTexts('careTeam');
  const { acceptingPatients } = useTexts('providerSearch');
  return takes && takes !== acceptingPatients ? `${takes}. ${askOffice}` : undefined;
}
