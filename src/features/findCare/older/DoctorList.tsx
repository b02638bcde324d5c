import { useSelector } from 'react-redux';
import { EMERGENCY_ROOMS, MENTAL_HEALTH } from '@/care/kinds/codes';
import { ItemList } from '@/components/lists/ItemList';
import { ListPager } from '@/components/lists/ListPager';
import { EmergencyCard } from '@/components/outside/EmergencyCard';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { listState } from '@/module/listState';
import { type Read, useAnswer } from '@/module/useAnswer';
import { useKeptState } from '@/navigation/useModule';
import type { ProviderResults } from '@/services/older/providerSearch';
import type { Slice } from '@/slices/makeSlice';
import { DoctorCard } from './DoctorCard';
import { LISTS, type ListKind } from './lists';
import type { OlderSearch } from './search/state';
import { keptProviders, provider } from './search/state';
import { usePharmacyCheck } from './usePharmacyCheck';

const PAGE = 30;
const older: Slice = provider;

interface DoctorListProps {
  title?: string;
  kind?: ListKind;
  search?: OlderSearch;
  /** A kind of pharmacy. The search only starts if the plan offers it. */
  pharmacyType?: string;
  /** The member searched with a sentence. */
  isTold?: boolean;
}

/** A list of providers on the older platform, either found or saved. */
export default function DoctorList(props: DoctorListProps) {
  const { title = '', kind = 'DOCTORLIST', search = {}, pharmacyType, isTold = false } = props;
  const texts = useTexts('providerSearch');
  const [page, setPage] = useKeptState('page', 1);
  const call: Read = LISTS[kind];
  const first = (page - 1) * PAGE;
  const check = usePharmacyCheck(pharmacyType, { ...search, start: 1, end: PAGE });
  const found = useAnswer(
    older,
    call,
    check.isOffered ? { ...search, start: first + 1, end: first + PAGE } : undefined,
    // The check has already started the search, so its answer is reused.
    { takesHeld: pharmacyType !== undefined },
  );
  const { state, answer, retry } = check.isOffered ? found : { ...check, answer: null };
  const kept = useSelector(keptProviders.read).data;
  const isKeptShown = kind === 'SAVEDPROVIDERLIST' && state === 'failed' && kept.length > 0;
  const { providerList, totalCount: total = 0 } = (answer as ProviderResults | null)?.data ?? {};
  const providers = isKeptShown ? kept : (providerList ?? []);
  const isUrgent =
    kind === 'URGENTCARE' ||
    [search.subCategoryCode, search.conditionSpecialtyList?.[0]].includes(EMERGENCY_ROOMS);
  const empty =
    kind === 'SAVEDPROVIDERLIST'
      ? { message: texts.noneSaved }
      : {
          title: texts.noneFound,
          message: check.isOffered ? texts.noneFoundElsewhere : texts.serviceMissing,
        };
  const shown = isKeptShown ? 'shown' : listState(state, check.isOffered ? providerList : []);
  const needsNurse = isTold || (kind !== 'SAVEDPROVIDERLIST' && !['loading', 'shown'].includes(shown));
  const mayBeInDanger = isUrgent || needsNurse || search.categoryCode === MENTAL_HEALTH;
  return (
    <>
      <AppHeader title="findCare" />
      <Screen>
        {mayBeInDanger ? <EmergencyCard isAlert={isUrgent} hasNurse={needsNurse} /> : null}
        <AppText variant="title">{title}</AppText>
        <PageState state={shown} {...empty} onRetry={retry}>
          <ItemList>
            {providers.map((one, place) => (
              <DoctorCard
                key={`${one.providerKey} ${one.providerLocationKey}`}
                provider={one}
                number={first + place + 1}
              />
            ))}
          </ItemList>
          <ListPager page={page} pageCount={Math.ceil(total / PAGE)} onPage={setPage} />
          <AppText variant="note">{texts.ostrelaDisclaimer}</AppText>
        </PageState>
      </Screen>
    </>
  );
}
