import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { AppHeader } from '@/components/AppHeader';
import { ThirdPartyDisclaimer } from '@/components/ThirdPartyDisclaimer';
import { useModule } from '@/framework/module/useModule';
import { sendEvent, sendScreenView } from '@/services/analytics';
import { settings } from '@/session/settings';
import { useTexts } from '@/session/texts';
import { useGoToPage } from '../callToAction/useGoToPage';

const YES = 'NATIONS_YES_OPEN_A_NEW_BROWSER_TAB';
const NO = 'NATIONS_NO_GO_BACK';

/** Stands before links to the partners of the rewards programme. */
export default function PartnerDisclaimer({ link }: { link?: string }) {
  const dispatch = useDispatch();
  const { pop } = useModule();
  const goToPage = useGoToPage();
  const texts = useTexts('rewards');
  useEffect(() => sendScreenView('Rewards Redemption'), []);

  const tell = (answer: string) => {
    dispatch(
      settings.actions.logEventRequest({
        capability: 'Rewards',
        subCapability: '3RD_PARTY_DISCLAIMER',
        subSubCapability: answer,
      }),
    );
    sendEvent('link_click', {
      medc_platform: 'medicare',
      medc_feature: 'REWARDS',
      medc_page: 'HEALTHY_VASKA_REWARDS',
      medc_name: answer,
    });
  };
  const accept = () => {
    tell(YES);
    goToPage({ on: 'link', key: link || texts.nationLink, type: 'externalLink' });
  };
  const decline = () => {
    tell(NO);
    pop();
  };
  return (
    <>
      <AppHeader text="" />
      <ThirdPartyDisclaimer
        logo="newRewards"
        content={{
          headerTitle: texts.thirdPartyDisclaimerHeader,
          headerDescriptionOne: texts.medAdvContent,
          headerDescriptionTwo: texts.medAdvContentContinue,
          headerYesButton: texts.medAdvContentYesToBrowser,
          headerNoButton: texts.medAdvContentNo,
          bodyDescriptionOne: texts.medAdvDiscriptionContent,
          FooterContent: texts.medAdvSubDiscriptionContent,
        }}
        onAccept={accept}
        onDecline={decline}
      />
    </>
  );
}
