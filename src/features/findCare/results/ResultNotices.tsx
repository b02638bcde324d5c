import Ambulance from 'lucide-react-native/icons/ambulance';
import Video from 'lucide-react-native/icons/video';
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { shallowEqual, useDispatch, useSelector, useStore } from 'react-redux';
import type { ProviderFacts } from '@/care/selectors';
import { myCareTeam } from '@/care/state';
import { CARE_LINK, useFindCareEvent } from '@/care/useFindCareEvent';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { openPartnerApp } from '@/links/openPartnerApp';
import { useTexts } from '@/member/texts';
import { countLink } from '@/member/useTrackPress';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import { getURL } from '@/services/transaction';
import { EmergencyNotice, LinkedNotice, PreferredNotice } from './Notices';
import { getNoticeFacts } from './noticeFacts';
import { openPartner } from './openPartner';
import { PharmacyNotice } from './PharmacyNotice';
import type { Results } from './useResults';

const MANY = 300;
const hasLevel1 = ({ providerL1Indicator }: ProviderFacts) => providerL1Indicator === 'Y';
const ABOUT_LEVEL_1 =
  'Your search results include Level 1 Providers that may offer a reduced cost share and are indicated by an L1 icon below. Level 1 Providers and participation may vary based on your location and/or plan and network type. Always confirm with the provider before scheduling an appointment.';

/** What a member should know before they read the list: what is urgent first. */
export function ResultNotices({ results }: { results: Results }) {
  const dispatch = useDispatch();
  const store = useStore<object>();
  const texts = useTexts('providerSearch');
  const careTeam = useTexts('careTeam');
  const links = useTexts('dashboard');
  const { navigate } = useModule<CareScreens>();
  const report = useFindCareEvent();
  const facts = useSelector(getNoticeFacts, shallowEqual);
  const shoppable = useSelector((root: object) => myCareTeam.read(root).shoppableMode);
  const { total, providers, isAway } = results;
  const { width, height } = useWindowDimensions();
  const isUpright = height >= width;
  const [isClosed, setClosed] = useState(false);

  const seeCareCenters = () => {
    // The older lists lead there without a token of the plan.
    if (results.grow) return void openPartner('results', links);
    void openPartnerApp(dispatch, store.getState);
    navigate('Disclaimer', { link: getURL(texts.zerozuzWebLink) });
  };
  const seeDoctorByVideo = () => {
    const step = 'FIND_VIRTUAL_CARE_CLICK_HERE_VIRTUAL_VISIT';
    report('VIRTUAL_HEALTH', step);
    const press = { capability: 'FIND_CARE', subCapability: 'VIRTUAL_HEALTH', subSubCapability: step };
    countLink(store.getState(), press, 'virtualVisit', CARE_LINK);
    navigate('virtualVisit');
  };
  return (
    <>
      {facts.isUrgent ? <EmergencyNotice icon={Ambulance}>{texts.emergencyCallDesc}</EmergencyNotice> : null}
      {isAway ? <MessageBanner>{texts.partnerNotice}</MessageBanner> : null}
      {facts.needsNoReferral && !isAway ? <MessageBanner>{texts.noReferral}</MessageBanner> : null}
      {facts.needsNoReferral || facts.isMedicare || isAway ? null : (
        <LinkedNotice link={texts.networkLink} page={texts.networkPage} after={texts.networkNotice} />
      )}
      {facts.isPharmacy ? <PharmacyNotice /> : null}
      {total > MANY ? <MessageBanner>{texts.threeHundredresultsBannerNative}</MessageBanner> : null}
      {isUpright && facts.isMedicare && providers.some(hasLevel1) ? (
        <MessageBanner>{texts.providerL1IndicatorDesc || ABOUT_LEVEL_1}</MessageBanner>
      ) : null}
      {isUpright && shoppable ? (
        <MessageBanner title={texts.rewardsShoppableTitle}>
          {`${shoppable === 'mri_rewards' ? texts.rewardsMriContent : texts.rewardsCtScanContent} ${texts.rewardsBaseContent}`}
        </MessageBanner>
      ) : null}
      {facts.hasOwnEmergencyRoom ? <MessageBanner hideIcon>{texts.erBanner}</MessageBanner> : null}
      {facts.isSeenByVideo ? (
        <RowCard>
          <LinkRow icon={Video} title={texts.virtualVisit} onPress={seeDoctorByVideo} />
        </RowCard>
      ) : null}
      {facts.careCenter ? (
        <MessageBanner
          link={{ title: `${texts.totalCarePlusProgramSubDescription}.`, onPress: seeCareCenters }}
        >
          {facts.careCenter === 'specialist' ? careTeam.specialistBanner : careTeam.emergencyBanner}
        </MessageBanner>
      ) : null}
      {facts.hasPreferred && providers.some(({ isPpnProvider }) => isPpnProvider) ? (
        <PreferredNotice />
      ) : null}
      {facts.isPrimaryCare && !providers.length && !isClosed ? (
        <LinkedNotice
          before={texts.neutralNotificationOne}
          link={texts.neutralNotificationLinkDesc}
          page={texts.neutralNotificationLink}
          after={texts.neutralNotificationTwo}
          onClose={() => setClosed(true)}
        />
      ) : null}
    </>
  );
}
