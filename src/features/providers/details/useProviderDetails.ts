import { useDispatch, useSelector } from 'react-redux';
import { providerCalls } from '@/care/calls/providerCalls';
import { useFindCareStart } from '@/care/search/useFindCareStart';
import {
  getEpsValue,
  getHmoOrPpo,
  getOutOfStateProviders,
  isSameProvider,
  type ProviderFacts,
  type ProviderRecord,
} from '@/care/selectors';
import { myCareTeam } from '@/care/state';
import type { CostTriage } from '@/care/useFindCareEvent';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { type Read, useAnswer } from '@/module/useAnswer';
import type { ProviderDetailsRecord } from '@/services/member/providerRecords';
import type { Procedure } from '@/services/member/providers';
import { creatorOf } from '@/slices/actions';
import type { Slice } from '@/slices/makeSlice';
import { brand } from '@/themes/brand';
import type { Choosing } from './choosing';
import { useIsOlder } from './useIsOlder';

const care: Slice = myCareTeam;
const callOf = (tellsCosts: boolean): Read =>
  tellsCosts ? providerCalls.getEpsProviderDetails : providerCalls.getProviderDetails;

/** The data about a provider that lists have. */
type Listed = ProviderFacts &
  Partial<Pick<ProviderRecord, 'distance' | 'estimatedCostShare' | 'laterCostShare'>>;

export interface ProviderDetailsProps extends Choosing {
  providerKey?: string;
  /** One of the provider's offices. By default, the nearest one. */
  providerAddressKey?: string | number;
  /** The provider as shown in the list. Used until the details have loaded. */
  data?: Listed;
  /** The provider is outside the plan's state. Only the search has data about them, so nothing is added to `data`. */
  isOOS?: boolean;
  /** The procedure that the member searched for. */
  procedure?: Procedure;
  costTriageValue?: CostTriage;
  providerId?: string;
  locationId?: string;
}

/** Stands for any address. */
const ANY_ADDRESS = -1;

/** Removes null values, which back ends send for unknown fields and which would overwrite the list's data. */
const withoutGaps = (record: object | undefined): ProviderDetailsRecord =>
  Object.fromEntries(
    Object.entries(record ?? {}).filter(([, value]) => value !== null && value !== undefined),
  );

/** Some directories send the other locations in a separate field. */
function withAllPlaces(provider: ProviderDetailsRecord): ProviderDetailsRecord {
  const { address = [], otherAddressList = [] } = provider;
  const others = otherAddressList.filter(place => place?.addressLine1 || place?.city);
  return address.length > 1 || !others.length
    ? provider
    : { ...provider, address: [address[0] ?? provider, ...others] };
}

/** All data about one provider, including their rating. */
export function useProviderDetails({ data, isOOS = false, ...given }: ProviderDetailsProps) {
  const providerKey = given.providerKey ?? data?.providerKey;
  const addressKey = given.providerAddressKey ?? data?.providerAddressKey ?? ANY_ADDRESS;
  const dispatch = useDispatch();
  const language = useLanguage().toUpperCase();
  const planCode = useSelector(getHmoOrPpo);
  const isOlder = useIsOlder();
  const tellsCosts = useSelector(getEpsValue) && !isOlder;
  const address = useSelector((root: object) => myCareTeam.read(root).ChangeSelectedLocation?.address);
  const { hidePRPFlag } = useTexts('providerSearch');
  const { isReady, networkList, askNetworks } = useFindCareStart();

  const question = {
    providerKey,
    addressKey,
    planCode,
    networkList,
    language,
    address,
    applicationId: brand.appId,
  };
  const call = callOf(tellsCosts);
  const details = useAnswer(care, call, isReady && !isOOS ? question : undefined);
  const found = details.answer?.provider ?? undefined;
  // Outside the plan's state, prices arrive one by one, even while the page is open.
  const priced = useSelector((root: object) =>
    isOOS && data
      ? getOutOfStateProviders(root)?.find(other => isSameProvider(other, data))?.estimatedCostShare
      : undefined,
  );
  const known = withAllPlaces({
    ...withoutGaps(data),
    ...withoutGaps({ estimatedCostShare: priced }),
    ...withoutGaps(found),
  });
  // A provider without a name counts as missing.
  const provider = known.displayName ? known : undefined;

  const providerId = given.providerId ?? provider?.providerPartyId;
  const locationId = given.locationId ?? provider?.ostrelaProviderLocationMasterIdentifier;
  const ofPlace = hidePRPFlag === 'FALSE' && !isOlder ? { locationId } : {};
  const rating = useAnswer(
    myCareTeam,
    providerCalls.getRatingByKey,
    providerId && !isOOS ? { providerId, ...ofPlace } : undefined,
  );
  const state = details.state === 'shown' && !(found && provider) ? 'failed' : details.state;
  return {
    provider,
    /** Until the details have loaded, the page shows the list's data. */
    state: isOOS ? ('shown' as const) : state,
    retry() {
      askNetworks();
      details.retry();
      if (rating.state === 'failed') rating.retry();
    },
    /** Loads the details again, while the current ones stay visible. */
    refresh: () => void dispatch(creatorOf(care.typeOf(call.request))(question)),
    networkList,
    /** Without an id, the rating can't be loaded. */
    rating: providerId || state === 'loading' ? rating : { ...rating, state: 'failed' as const },
  };
}
