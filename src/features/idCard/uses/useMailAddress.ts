import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { IdCardRecord } from '@/services/member/idCard';
import { ask } from '@/slices/flowMiddleware';
import type { Generation } from '../generation';
import { idCard } from '../state';

/** The address to which a new card would be sent. It may have changed on another device, so it is loaded each time. */
export function useMailAddress(addressOf: Generation['addressOf'], card?: IdCardRecord) {
  const store = useStore<object>();
  const { addressResponse, mailingAddressFetching, mailingAddressError } = useSelector(idCard.read);
  const [isRead, setRead] = useState(false);
  const onCard = addressOf([], card);
  const load = async () => {
    await ask(store, idCard.actions.mailingAddressRequest({}), { isQuestion: true });
    setRead(true);
  };
  const loadFirst = useEffectEvent(() => {
    if (!onCard) void load();
  });
  useEffect(() => loadFirst(), []);

  if (onCard) return { address: onCard, state: 'shown', load } as const;
  if (!isRead || mailingAddressFetching) return { state: 'loading', load } as const;
  const addresses = mailingAddressError ? undefined : addressResponse?.data?.addresses;
  const address = addressOf(addresses ?? [], card);
  return { address, state: address ? 'shown' : addresses ? 'empty' : 'failed', load } as const;
}
