import { useSelector } from 'react-redux';
import { namesApart } from '@/format/namesApart';
import { shortName } from '@/format/people';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import { getRelationships, getSearchedRelative } from './selectors';

/** Returns the name of care such as "Knee replacement", including the relative's name if it is for one. */
export function useCareName() {
  const { careFor } = useTexts('providerSearch');
  const relative = useSelector(getSearchedRelative);
  const people = useSelector(getRelationships);
  if (!relative) return (care: string) => care;
  const place = people.findIndex(({ personNo }) => personNo === relative.personNo);
  const name = namesApart(people)[place] ?? shortName(relative);
  return (care: string) => fill(careFor, { care, name });
}
