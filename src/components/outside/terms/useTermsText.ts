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
  /** How the back end calls these terms. */
  touText: string;
  /** The older platform has first terms of its own. */
  isOlderPlatform: boolean;
  loadsWalletTerms: boolean;
}

/** The terms to read: the back end's, or for links and the wallet a notice that the app knows. */
export function useTermsText({ touType, touText, isOlderPlatform, loadsWalletTerms }: Source) {
  const notices = useTexts('tou');
  const [terms, setTerms] = useState<TermsText>({ state: 'loading' });
  const show = (content = '', version = '') =>
    setTerms(content ? { state: 'shown', content, version } : { state: 'failed' });
  // A caregiver who lacks the right gets no failure.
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
