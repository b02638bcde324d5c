import { useEffect } from 'react';
import LeavingPage from '@/components/outside/LeavingPage';
import { useGoToPage } from '@/links/useGoToPage';
import { useTexts } from '@/member/texts';
import { sendScreenView } from '@/services/analytics';
import { countRewards, useHomeEvents } from '../useHomeEvents';

const YES = 'NATIONS_YES_OPEN_A_NEW_BROWSER_TAB';
const NO = 'NATIONS_NO_GO_BACK';

/** Stands before links to the partners of the rewards programme. */
export default function PartnerDisclaimer({ link }: { link?: string }) {
  const goToPage = useGoToPage();
  const { tell } = useHomeEvents();
  const texts = useTexts('rewards');
  useEffect(() => sendScreenView('Rewards Redemption'), []);

  const record = (answer: string) => {
    tell({ capability: 'Rewards', subCapability: '3RD_PARTY_DISCLAIMER', subSubCapability: answer });
    countRewards(answer);
  };
  return (
    <LeavingPage
      link={link || texts.nationLink}
      logo="newRewards"
      onAnswer={leaves => record(leaves ? YES : NO)}
      open={key => goToPage({ on: 'link', key, type: 'externalLink' })}
      content={{
        headerTitle: texts.thirdPartyDisclaimerHeader,
        headerDescriptionOne: texts.medAdvContent,
        headerDescriptionTwo: texts.medAdvContentContinue,
        headerYesButton: texts.medAdvContentYesToBrowser,
        headerNoButton: texts.medAdvContentNo,
        bodyDescriptionOne: texts.medAdvDiscriptionContent,
        FooterContent: texts.medAdvSubDiscriptionContent,
      }}
    />
  );
}
