import { useEffect, useEffectEvent, useState } from 'react';
import { useTexts } from '@/member/texts';
import { tou } from '@/member/tou';
import { login } from '@/session/login';
import { useOutcome } from '@/slices/useOutcome';
import type { TermsKind } from './kinds';

interface TermsText {
  state: 'loading' | 'shown' | 'failed' | 'refused';
  content?: string;
  version?: string;
}

interface Source {
  touType: TermsKind;
  /** The back end's name for these terms. */
  touText: string;
  /** The older platform has its own first terms. */
  isOlderPlatform: boolean;
  loadsWalletTerms: boolean;
}

/** The terms to show: from the back end, or for links and the wallet a text of the app's own. */
export function useTermsText({ touType, touText, isOlderPlatform, loadsWalletTerms }: Source) {
  const notices = useTexts('tou');
  const [terms, setTerms] = useState<TermsText>({ state: 'loading' });
  const show = (content = '', version = '') =>
    setTerms(content ? { state: 'shown', content, version } : { state: 'failed' });
  // For a caregiver without the right, the failure is undefined.
  const failed = (failure: unknown) => setTerms({ state: failure === undefined ? 'refused' : 'failed' });

  const askForText = useOutcome(tou.actions.actionTouTypeRequest, {
    succeeded: answer => show(answer?.data?.data?.opt_content, answer?.data?.data?.opt_version),
    failed,
  });
  const askOlderPlatform = useOutcome(login.actions.getTou, {
    succeeded: content => show(content ?? ''),
    failed,
  });

  const load = () => {
    if (touType === 'THIRD_PARTY_LINK_TOU') return show(notices.thirdPartyLink);
    if (touType === 'WALLET_TOU' && !loadsWalletTerms) return show(notices.wallet);
    setTerms({ state: 'loading' });
    return isOlderPlatform ? askOlderPlatform() : askForText({ touType: touText });
  };
  const loadFirst = useEffectEvent(load);
  useEffect(() => void loadFirst(), []);

  return { ...terms, load };
}
