import { shallowEqual, useDispatch, useSelector, useStore } from 'react-redux';
import { myCareTeam } from '@/care/state';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AppText } from '@/components/text/AppText';
import { openPartnerApp } from '@/links/openPartnerApp';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import { getURL } from '@/services/transaction';
import { getNoticeFacts } from './notices';
import { PharmacyNotice } from './PharmacyNotice';
import type { Results } from './useResults';

const MANY = 300;
const ABOUT_LEVEL_1 =
  'Your search results include Level 1 Providers that may offer a reduced cost share and are indicated by an L1 icon below. Level 1 Providers and participation may vary based on your location and/or plan and network type. Always confirm with the provider before scheduling an appointment.';

/** What a member should know before they read the list: what is urgent first. */
export function ResultNotices({ results }: { results: Results }) {
  const dispatch = useDispatch();
  const store = useStore<object>();
  const texts = useTexts('providerSearch');
  const careTeam = useTexts('careTeam');
  const { navigate } = useModule<CareScreens>();
  const facts = useSelector(getNoticeFacts, shallowEqual);
  const shoppable = useSelector((root: object) => myCareTeam.read(root).shoppableMode);
  const { total, providers, isAway } = results;
  const { networkPage } = texts;

  const seeCareCenters = () => {
    void openPartnerApp(dispatch, store.getState);
    navigate('Disclaimer', { link: getURL(texts.zerozuzWebLink) });
  };
  return (
    <>
      {facts.isUrgent ? <MessageBanner level="error">{texts.emergencyCallDesc}</MessageBanner> : null}
      {isAway ? <MessageBanner>{texts.partnerNotice}</MessageBanner> : null}
      {facts.isMedicare || isAway ? null : (
        <MessageBanner>
          <AppText variant="small">
            <AppText
              variant="small"
              onPress={() => NavigationService.open('webView', { responseURL: networkPage })}
            >
              {texts.networkLink}
            </AppText>
            {` ${texts.networkNotice}`}
          </AppText>
        </MessageBanner>
      )}
      {facts.isPharmacy ? <PharmacyNotice /> : null}
      {total > MANY ? <MessageBanner>{texts.threeHundredresultsBannerNative}</MessageBanner> : null}
      {facts.isMedicare && providers.some(({ providerL1Indicator }) => providerL1Indicator === 'Y') ? (
        <MessageBanner>{texts.providerL1IndicatorDesc || ABOUT_LEVEL_1}</MessageBanner>
      ) : null}
      {shoppable ? (
        <MessageBanner title={texts.rewardsShoppableTitle}>
          {`${shoppable === 'mri_rewards' ? texts.rewardsMri : texts.rewardsCtScan} ${texts.rewardsBaseContent}`}
        </MessageBanner>
      ) : null}
      {facts.hasOwnEmergencyRoom ? <MessageBanner hideIcon>{texts.erBanner}</MessageBanner> : null}
      {facts.careCenter ? (
        <MessageBanner
          link={{ title: `${texts.totalCarePlusProgramSubDescription}.`, onPress: seeCareCenters }}
        >
          {facts.careCenter === 'specialist' ? careTeam.specialistBanner : careTeam.emergencyBanner}
        </MessageBanner>
      ) : null}
      {providers.some(({ isPpnProvider }) => isPpnProvider) && facts.hasPreferred ? (
        <MessageBanner>
          <AppText variant="small">
            <AppText variant="smallBold">{careTeam.ppnBannerHeader}</AppText>
            {` ${careTeam.ppnBannerContent}`}
          </AppText>
        </MessageBanner>
      ) : null}
    </>
  );
}
