import { useEffect, useState } from 'react';
import { readWallet, saveIdCard, savePass, type Taken } from '@/native/device/wallet';
import { sendEvent } from '@/services/analytics';
import type { Creator } from '@/slices/actions';
import { useOutcome } from '@/slices/useOutcome';
import { useDownloadFailure } from '../../files/useDownloadFailure';

interface WalletOptions<Payload> {
  /** Names the pass. */
  title: string;
  /** Once the wallet has it. */
  onAdded?: () => void;
  /** Takes the place of the alert when the wallet gets no pass. */
  onFailed?: () => void;
  /** Writes what is asked for as a card, for wallets that take no pass of the plan's. */
  cardOf?: (payload: Payload) => string;
}

/**
 * `const addToWallet = useAddToWallet(actions.passRequest, { title: 'ID card' })`, then
 * `addToWallet?.(walletPassRequest(card))`: the request's answer is the pass in Base64. There is no such function, and
 * should be no button, where no wallet takes it.
 */
export function useAddToWallet<Payload>(
  request: Creator<Payload, string | null>,
  { title, onAdded, onFailed, cardOf }: WalletOptions<Payload>,
) {
  const [taken, setTaken] = useState<Taken>();
  useEffect(() => {
    readWallet().then(setTaken, () => {});
  }, []);
  const tellFailure = useDownloadFailure();
  const fail = onFailed ?? (() => tellFailure());
  const add = async (adding: Promise<boolean>) => {
    try {
      // Who decides against it needs no word about it.
      if (!(await adding)) return;
      sendEvent('id card scenario', 'id card', 'adding id card to digital pass');
      onAdded?.();
    } catch {
      fail();
    }
  };
  const askForPass = useOutcome(request, {
    failed: fail,
    succeeded: pass => (pass ? add(savePass(pass, title)) : fail()),
  });
  if (taken === 'cards') return cardOf && ((payload: Payload) => add(saveIdCard(cardOf(payload))));
  return taken && askForPass;
}
