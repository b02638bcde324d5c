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

/** What lists know of a provider. */
type Listed = ProviderFacts &
  Partial<Pick<ProviderRecord, 'distance' | 'estimatedCostShare' | 'laterCostShare'>>;

export interface ProviderDetailsProps extends Choosing {
  providerKey?: string;
  /** One of the provider's offices; without it the nearest. */
  providerAddressKey?: string | number;
  /** The provider as the list showed them: stands here until all is known. */
  data?: Listed;
  /** Found outside of the plan's state. Only the search knows these providers, so `data` is all there is. */
  isOOS?: boolean;
  /** What the member wants done, when the search was for that. */
  procedure?: Procedure;
  costTriageValue?: CostTriage;
  providerId?: string;
  locationId?: string;
}

/** Whichever address is known. */
const ANY_ADDRESS = -1;

/** Back ends write null for what they don't know. That takes nothing away from what the list said. */
const withoutGaps = (record: object | undefined): ProviderDetailsRecord =>
  Object.fromEntries(
    Object.entries(record ?? {}).filter(([, value]) => value !== null && value !== undefined),
  );

/** Some directories tell the other places apart from the one that was asked for. */
function withAllPlaces(provider: ProviderDetailsRecord): ProviderDetailsRecord {
  const { address = [], otherAddressList = [] } = provider;
  const others = otherAddressList.filter(place => place?.addressLine1 || place?.city);
  return address.length > 1 || !others.length
    ? provider
    : { ...provider, address: [address[0] ?? provider, ...others] };
}

/** All that is known of one provider, and of no other, with what patients think of them. */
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
  // Prices beyond the state line come one by one, also while a provider is on show.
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
  // Of somebody without a name nobody can say anything.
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
    /** Until all is known, the page shows what the list did. */
    state: isOOS ? ('shown' as const) : state,
    retry() {
      askNetworks();
      details.retry();
      if (rating.state === 'failed') rating.retry();
    },
    /** Asks anew while what is known stays on show. */
    refresh: () => void dispatch(creatorOf(care.typeOf(call.request))(question)),
    networkList,
    /** Without an id nobody can be asked for it. */
    rating: providerId || state === 'loading' ? rating : { ...rating, state: 'failed' as const },
  };
}
