import { useSelector } from 'react-redux';
import { namesApart } from '@/format/namesApart';
import { shortName } from '@/format/people';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import { getRelationships, getSearchedRelative } from './selectors';

/**
 * Returns the name of care such as "Knee replacement", including the relative's name if it is for one. `personNum` is
 * the number on the contract of the person who needs it. Omitted for the one whom the search was for.
 */
export function useCareName(personNum?: string) {
  const { careFor } = useTexts('providerSearch');
  const relative = useSelector((root: object) => getSearchedRelative(root, personNum));
  const people = useSelector(getRelationships);
  if (!relative) return (care: string) => care;
  const place = people.findIndex(({ personNo }) => personNo === relative.personNo);
  const name = namesApart(people)[place] ?? shortName(relative);
  return (care: string) => fill(careFor, { care, name });
}
