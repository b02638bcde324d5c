import { useDispatch, useSelector } from 'react-redux';
import { PRIMARY_CARE } from '@/care/kinds/codes';
import { PAGE_SIZE } from '@/care/search/searchRequest';
import { useProviderList } from '@/care/search/useProviderList';
import { useReviews } from '@/care/search/useReviews';
import { useSearch } from '@/care/search/useSearch';
import { myCareTeam } from '@/care/state';
import { useTexts } from '@/member/texts';
import { useSearchedPerson } from './useSearchedPerson';

const { actions } = myCareTeam;

interface Search {
  /** The member is still choosing filters, so no request is sent yet. */
  rests: boolean;
  /** The number on the contract of the relative whose doctor this will be. Omitted for the member. */
  personNum?: string;
  /** False until the place of the search is known. */
  isPlaced?: boolean;
}

/** The available primary care physicians for a person: those who accept their age, with this person's costs. */
export function usePhysicians({ rests, personNum, isPlaced = true }: Search) {
  const dispatch = useDispatch();
  const { pCP } = useTexts('providerSearch');
  const person = useSearchedPerson(personNum);
  const hasBegun = useSearch({ title: pCP, categoryCode: PRIMARY_CARE, suitsAge: true });
  const found = useProviderList({ hasBegun: hasBegun && person.state === 'shown' && isPlaced, rests });
  const reviewOf = useReviews(found.providers);
  const from = useSelector((root: object) => myCareTeam.read(root).startNumber);
  const showRange = (first: number, last: number) => {
    dispatch(actions.changeStartNumber(first));
    dispatch(actions.changeEndNumber(last));
  };
  return {
    ...found,
    ...(person.state !== 'shown' && person),
    clearFilters: () => void dispatch(actions.clearFilters()),
    reviewOf,
    from,
    page: Math.ceil(from / PAGE_SIZE),
    pageCount: Math.ceil(found.total / PAGE_SIZE),
    setPage: (page: number) => showRange((page - 1) * PAGE_SIZE + 1, page * PAGE_SIZE),
    showUpTo: (last: number) => showRange(1, last),
  };
}
