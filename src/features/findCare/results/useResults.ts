import { useDispatch, useSelector } from 'react-redux';
import { ALL_SPECIALTIES, PHARMACIES } from '@/care/kinds/codes';
import { useReviewPages } from '@/care/reviews/useReviewPages';
import { PAGE_SIZE } from '@/care/search/searchRequest';
import { useProviderList } from '@/care/search/useProviderList';
import { useReviews } from '@/care/search/useReviews';
import type { SearchRules } from '@/care/search/useSearchRequest';
import {
  getCategoryCodesData,
  getSearchedRelative,
  type ProviderFacts,
  type ProviderRecord,
} from '@/care/selectors';
import { myCareTeam } from '@/care/state';
import { useCareName } from '@/care/useCareName';
import { useTexts } from '@/member/texts';
import { useTrackPress } from '@/member/useTrackPress';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';

const { actions } = myCareTeam;

const REVIEWS_OPENED = {
  capability: 'FIND_CARE',
  subCapability: 'FIND_CARE_RESULTS',
  subSubCapability: 'REVIEWS',
};

export const idOf = ({ providerKey, providerAddressKey }: ProviderFacts) =>
  `${providerKey} ${providerAddressKey}`;

/** The current page of results, which the list and the map share, with the selected providers. */
export function useResults(rules: SearchRules) {
  const dispatch = useDispatch();
  const trackPress = useTrackPress();
  const texts = useTexts('providerSearch');
  const { navigate } = useModule<CareScreens>();
  const found = useProviderList(rules);
  const sought = useSelector(myCareTeam.read);
  const kinds = useSelector(getCategoryCodesData);
  const nameCare = useCareName();
  const relative = useSelector(getSearchedRelative);
  const reviewOf = useReviews(found.providers);
  const reviewPages = useReviewPages();
  const from = sought.startNumber;

  const { ChangeSelectedProviderType: type, ChangeSelectedSpecialistType: specialist } = sought;
  const isProcedure = sought.epsChoice?.type === 'procedure';
  const isOlder = Boolean(sought.searchedFor?.isOlder);
  const paidFor = sought.searchedFor?.service
    ? texts.forPart
    : type?.value === PHARMACIES
      ? texts.forMedicine
      : texts.forVisit;
  const kind = type?.label || kinds.find(({ value }) => value === type?.value)?.label;
  const specialty = specialist?.value === ALL_SPECIALTIES ? undefined : specialist?.label;
  const subject = isProcedure ? sought.epsChoice?.label : specialty || kind;
  const title = subject || sought.ChangeDoctorName || texts.allCare;

  const setPage = (page: number) => {
    dispatch(actions.changeStartNumber((page - 1) * PAGE_SIZE + 1));
    dispatch(actions.changeEndNumber(page * PAGE_SIZE));
    dispatch(actions.changeSelectedProviders([]));
  };
  return {
    ...found,
    title: nameCare(title),
    isProcedure,
    claimType: sought.claimType,
    /** Switches between the people who perform a procedure and the places. */
    setClaimType(claimType: typeof sought.claimType) {
      dispatch(actions.changeClaimType(claimType));
      setPage(1);
    },
    from,
    page: Math.ceil(from / PAGE_SIZE),
    pageCount: Math.ceil(found.total / PAGE_SIZE),
    setPage,
    /** In the older generations, lists grow by ten rows instead of having pages. */
    grow: isOlder ? () => dispatch(actions.changeEndNumber(sought.endNumber + PAGE_SIZE)) : undefined,
    reviewOf,
    readReviews(provider: ProviderRecord) {
      trackPress(REVIEWS_OPENED);
      reviewPages.read(provider, reviewOf(provider));
    },
    costNote: isProcedure ? undefined : paidFor,
    chosen: sought.selectedProviders,
    choose: (providers: readonly ProviderRecord[]) => dispatch(actions.changeSelectedProviders(providers)),
    open: (provider: ProviderRecord) =>
      navigate('providerDetails', {
        data: provider,
        isOOS: found.isAway,
        personNum: relative?.personNo,
        costTriageValue: sought.searchedFor?.costTriageValue,
        procedure: isProcedure
          ? { label: sought.epsChoice?.label ?? '', value: { code: sought.epsChoice?.code ?? '' } }
          : undefined,
      }),
  };
}

export type Results = ReturnType<typeof useResults>;
