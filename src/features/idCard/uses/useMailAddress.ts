import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { IdCardRecord } from '@/services/member/idCard';
import type { Generation } from '../generation';
import { idCard } from '../state';

/** Where a new card would go. The account is only asked when nobody has yet. */
export function useMailAddress(addressOf: Generation['addressOf'], card?: IdCardRecord) {
  const dispatch = useDispatch();
  const { addressResponse, mailingAddressFetching, mailingAddressError } = useSelector(idCard.read);
  const addresses = addressResponse?.data?.addresses;
  const address = addressOf(addresses ?? [], card);
  const load = () => dispatch(idCard.actions.mailingAddressRequest({}));
  const loadFirst = useEffectEvent(() => {
    if (!address && !addressResponse && !mailingAddressFetching) load();
  });
  useEffect(() => loadFirst(), []);

  const missing = addresses ? 'empty' : addressResponse || mailingAddressError ? 'failed' : 'loading';
  return { address, state: address ? 'shown' : missing, load } as const;
}
