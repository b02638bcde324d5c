import { useSelector } from 'react-redux';
import { shortName } from '@/format/people';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import { getSearchedRelative } from './selectors';

/** Names care such as "Knee replacement", and for whom it is where a relative needs it. */
export function useCareName() {
  const { careFor } = useTexts('providerSearch');
  const relative = useSelector(getSearchedRelative);
  return (care: string) => (relative ? fill(careFor, { care, name: shortName(relative) }) : care);
}
