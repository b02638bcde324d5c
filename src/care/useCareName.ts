import { useSelector } from 'react-redux';
import { namesApart } from '@/format/namesApart';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import { getFindCareInit, getRelationships, getSearchedRelative } from './selectors';

/**
 * Returns the name of care such as "Knee replacement", including the relative's name if it is for one. `personNum` is
 * the number on the contract of the person who needs it.
 */
export function useCareNameFor(personNum?: string) {
  const { careFor } = useTexts('providerSearch');
  const own = useSelector(getFindCareInit)?.demographicInfo?.personNo;
  const people = useSelector(getRelationships);
  const name = namesApart(people)[people.findIndex(({ personNo }) => personNo === personNum)];
  const isOwn = !personNum || personNum === own;
  return (care: string) => (isOwn || !name ? care : fill(careFor, { care, name }));
}

/** The same for the person whom a search or an estimate is for. */
export const useCareName = () => useCareNameFor(useSelector(getSearchedRelative)?.personNo);
