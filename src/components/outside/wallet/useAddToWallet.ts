import { useEffect, useState } from 'react';
import { readWallet, saveIdCard, savePass, type Taken, takenAtFirst } from '@/native/device/wallet';
import { sendEvent } from '@/services/analytics';
import type { Creator } from '@/slices/actions';
import { useOutcome } from '@/slices/useOutcome';
import { useDownloadFailure } from '../../files/useDownloadFailure';

interface WalletOptions<Payload> {
  /** The name of the pass. */
  title: string;
  /** Called once the wallet has it. */
  onAdded?: () => void;
  /** Replaces the alert that the pass couldn't be added. */
  onFailed?: () => void;
  /** Converts the request to a card, for wallets that don't accept the plan's passes. */
  cardOf?: (payload: Payload) => string;
}

/**
 * `const addToWallet = useAddToWallet(actions.passRequest, { title: 'ID card' })`, then
 * `addToWallet?.(walletPassRequest(card))`: the request's answer is the pass as base64. `addToWallet` is
 * undefined if there is no wallet for it: then draw no button.
 */
export function useAddToWallet<Payload>(
  request: Creator<Payload, string | null>,
  { title, onAdded, onFailed, cardOf }: WalletOptions<Payload>,
) {
  const [taken, setTaken] = useState<Taken>(takenAtFirst);
  useEffect(() => {
    readWallet().then(setTaken, () => {});
  }, []);
  const tellFailure = useDownloadFailure();
  const fail = onFailed ?? (() => tellFailure());
  const add = async (adding: Promise<boolean>) => {
    try {
      // Members who decide against it need no message.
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
