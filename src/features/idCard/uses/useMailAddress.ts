import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { IdCardRecord } from '@/services/member/idCard';
import type { Generation } from '../generation';
import { idCard } from '../state';

/** Where a new card would go. Each order asks the account anew: the member may have moved since the last look. */
export function useMailAddress(addressOf: Generation['addressOf'], card?: IdCardRecord) {
  const dispatch = useDispatch();
  const { addressResponse, mailingAddressFetching, mailingAddressError } = useSelector(idCard.read);
  const [isAsked, setAsked] = useState(false);
  const isLoading = !isAsked || mailingAddressFetching;
  const addresses = isLoading || mailingAddressError ? undefined : addressResponse?.data?.addresses;
  const address = addressOf(addresses ?? [], card);
  const load = () => {
    dispatch(idCard.actions.mailingAddressRequest({}));
    setAsked(true);
  };
  const loadFirst = useEffectEvent(() => {
    if (!address) load();
  });
  useEffect(() => loadFirst(), []);

  const missing = isLoading ? 'loading' : addresses ? 'empty' : 'failed';
  return { address, state: address ? 'shown' : missing, load } as const;
}
