/*
 * Wraps the general leaving page with texts for the rewards partners. The link is first resolved
 * to a target, whose partner selects the wording and the name in the logs. Each answer goes
 * through record, and opening the link is left to goToPage.
 */
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import LeavingPage from '@/components/outside/LeavingPage';
import { linkTarget } from '@/links/linkTarget';
import { useGoToPage } from '@/links/useGoToPage';
import { getNavigationData } from '@/member/links/navigationKeys';
import { useTexts } from '@/member/texts';
import { useTrackPress } from '@/member/useTrackPress';
import { sendScreenView } from '@/services/analytics';
import { fill } from '@/texts/fill';

interface PartnerNoticeProps {
  /** The link in any format. Without one, the programme's own page opens. */
  data?: object;
  /** Called with the event's name for the member's answer. */
  onAnswer?: (answer: string) => void;
}

/** A notice before links to partners of the rewards programme. */
export default function PartnerNotice({ data, onAnswer }: PartnerNoticeProps) {
  const { getState } = useStore<object>();
  const goToPage = useGoToPage();
  const trackPress = useTrackPress();
  const texts = useTexts('rewards');
  useEffect(() => sendScreenView('Rewards Redemption'), []);

  const { nationLink, onlife, vaska365, wex } = texts;
  // Only a missing data falls back to nationLink. If no target is found, the empty object leaves
  // all three values undefined, and the page uses its general wording.
  const { link, type, partner } =
    linkTarget(data ?? { link: nationLink }, getNavigationData(getState())) ?? {};
  // The keys are the partners' names as the texts spell them, so a partner is recognised only if
  // linkTarget gives exactly that spelling.
  const names = { [onlife]: 'ONLIFE', [vaska365]: 'VASKA365', [wex]: 'WEXHEALTH' };
  // Builds one name for both the tracked press and the caller. Agreeing to a link whose partner
  // equals the onlife text gives ONLIFE_YES_OPEN_A_NEW_BROWSER_TAB; an unknown or missing partner
  // counts as NATIONS.
  const record = (leaves: boolean) => {
    const name = (partner && names[partner]) || 'NATIONS';
    const answer = `${name}_${leaves ? 'YES_OPEN_A_NEW_BROWSER_TAB' : 'NO_GO_BACK'}`;
    trackPress({ capability: 'Rewards', subCapability: '3RD_PARTY_DISCLAIMER', subSubCapability: answer });
    onAnswer?.(answer);
  };
  return (
    <LeavingPage
      link={link}
      logo="newRewards"
      onAnswer={record}
      open={key => goToPage({ on: 'link', key, type })}
      content={{
        headerTitle: texts.thirdPartyDisclaimerHeader,
        headerDescriptionOne: partner ? fill(texts.partnerContent, { partner }) : texts.medAdvContent,
        headerDescriptionTwo: texts.medAdvContentContinue,
        headerYesButton: texts.medAdvContentYesToBrowser,
        headerNoButton: texts.medAdvContentNo,
        bodyDescriptionOne: partner === wex ? texts.wexContent : texts.medAdvDiscriptionContent,
        FooterContent: texts.medAdvSubDiscriptionContent,
      }}
    />
  );
}
