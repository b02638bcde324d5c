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
  /** The member still chooses what narrows it. */
  rests: boolean;
  /** Whose doctor it will be, when not the member's own: a number in the contract. */
  personNum?: string;
  /** False until it is known around which place. */
  isPlaced?: boolean;
}

/** The doctors whom somebody can see first: of an age that they take, and with what this person pays. */
export function usePhysicians({ rests, personNum, isPlaced = true }: Search) {
  const dispatch = useDispatch();
  const { pCP } = useTexts('providerSearch');
  const isForPerson = useSearchedPerson(personNum);
  const hasBegun = useSearch({ title: pCP, categoryCode: PRIMARY_CARE, suitsAge: true });
  const found = useProviderList({ hasBegun: hasBegun && isForPerson && isPlaced, rests });
  const reviewOf = useReviews(found.providers);
  const from = useSelector((root: object) => myCareTeam.read(root).startNumber);
  const showRange = (first: number, last: number) => {
    dispatch(actions.changeStartNumber(first));
    dispatch(actions.changeEndNumber(last));
  };
  return {
    ...found,
    clearFilters: () => void dispatch(actions.clearFilters()),
    reviewOf,
    from,
    page: Math.ceil(from / PAGE_SIZE),
    pageCount: Math.ceil(found.total / PAGE_SIZE),
    setPage: (page: number) => showRange((page - 1) * PAGE_SIZE + 1, page * PAGE_SIZE),
    showUpTo: (last: number) => showRange(1, last),
  };
}
