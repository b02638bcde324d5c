import { useSelector } from 'react-redux';
import { namesApart } from '@/format/namesApart';
import { shortName } from '@/format/people';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import { getRelationships, getSearchedRelative } from './selectors';

/** Names care such as "Knee replacement", and for whom it is where a relative needs it. */
export function useCareName() {
  const { careFor } = useTexts('providerSearch');
  const relative = useSelector(getSearchedRelative);
  const people = useSelector(getRelationships);
  if (!relative) return (care: string) => care;
  const place = people.findIndex(({ personNo }) => personNo === relative.personNo);
  const name = namesApart(people)[place] ?? shortName(relative);
  return (care: string) => fill(careFor, { care, name });
}
