import { useDispatch, useSelector } from 'react-redux';
import { PAGE_SIZE } from '@/care/search/searchRequest';
import { useProviderList } from '@/care/search/useProviderList';
import { useReviews } from '@/care/search/useReviews';
import { useSearch } from '@/care/search/useSearch';
import { myCareTeam } from '@/care/state';
import { useTexts } from '@/member/texts';

const { actions } = myCareTeam;
const PRIMARY_CARE = '01';

/** The doctors whom a member can see first. The search rests while they still choose what narrows it. */
export function usePhysicians({ rests }: { rests: boolean }) {
  const dispatch = useDispatch();
  const { pCP } = useTexts('providerSearch');
  const { hasBegun, restart } = useSearch({ title: pCP, categoryCode: PRIMARY_CARE });
  const found = useProviderList({ hasBegun, rests });
  const reviewOf = useReviews(found.providers);
  const from = useSelector((root: object) => myCareTeam.read(root).startNumber);
  const showRange = (first: number, last: number) => {
    dispatch(actions.changeStartNumber(first));
    dispatch(actions.changeEndNumber(last));
  };
  return {
    ...found,
    restart,
    reviewOf,
    from,
    page: Math.ceil(from / PAGE_SIZE),
    pageCount: Math.ceil(found.total / PAGE_SIZE),
    setPage: (page: number) => showRange((page - 1) * PAGE_SIZE + 1, page * PAGE_SIZE),
    showUpTo: (last: number) => showRange(1, last),
  };
}
