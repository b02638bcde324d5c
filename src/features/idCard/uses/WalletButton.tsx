import Wallet from 'lucide-react-native/icons/wallet';
import { useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { showAlert } from '@/components/feedback/showAlert';
import { TermsDialog } from '@/components/outside/terms/TermsDialog';
import { useAddToWallet } from '@/components/outside/wallet/useAddToWallet';
import { useWalletCard } from '@/components/outside/wallet/useWalletCard';
import { getPlanPhase } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import type { IdCardRecord } from '@/services/member/idCard';
import type { Generation } from '../generation';
import { idCard } from '../state';

interface WalletButtonProps {
  card: IdCardRecord;
  passRequest: Generation['passRequest'];
}

/** Adds the card to the phone's wallet, after telling the member who can see it there. */
export function WalletButton({ card, passRequest }: WalletButtonProps) {
  const texts = useTexts('idCard');
  const { getState } = useStore<object>();
  const [hasTermsOpen, setTermsOpen] = useState(false);
  const addToWallet = useAddToWallet(idCard.actions.idCardPassRequest, {
    title: texts.documentTitle,
    cardOf: useWalletCard(),
    onAdded: () => showAlert({ title: texts.success, message: texts.walletAdded }),
    onFailed: () => showAlert({ title: texts.walletFailedTitle, message: texts.walletFailed }),
  });
  const [isAdding, setAdding] = useState(false);
  const phase = useSelector(getPlanPhase);
  // An expired card must not stay in the wallet for years.
  if (!addToWallet || phase === 'ended') return null;
  const accept = async () => {
    setAdding(true);
    await addToWallet(passRequest(getState(), card));
    setAdding(false);
  };
  return (
    <>
      <AppButton icon={Wallet} title={texts.addToWallet} busy={isAdding} onPress={() => setTermsOpen(true)} />
      <TermsDialog
        touType="WALLET_TOU"
        touText="walletDisclaimer"
        isVisible={hasTermsOpen}
        onAccept={accept}
        onClose={() => setTermsOpen(false)}
      />
    </>
  );
}
