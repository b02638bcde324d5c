import Video from 'lucide-react-native/icons/video';
import { type ReactElement, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { shallowEqual, useSelector } from 'react-redux';
import { PartnerBanner } from '@/care/partner/PartnerBanner';
import type { ProviderFacts } from '@/care/selectors';
import { AppButton } from '@/components/buttons/AppButton';
import { LinkRow } from '@/components/buttons/LinkRow';
import { Dialog } from '@/components/feedback/Dialog';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { useTexts } from '@/member/texts';
import { LinkedNotice, PreferredNotice } from './Notices';
import { getNoticeFacts } from './noticeFacts';
import { PharmacyNotice } from './PharmacyNotice';
import type { Results } from './useResults';
import { useVideoVisit } from './useVideoVisit';

const MANY = 300;
const hasLevel1 = ({ providerL1Indicator }: ProviderFacts) => providerL1Indicator === 'Y';
const ABOUT_LEVEL_1 =
  'Your search results include Level 1 Providers that may offer a reduced cost share and are indicated by an L1 icon below. Level 1 Providers and participation may vary based on your location and/or plan and network type. Always confirm with the provider before scheduling an appointment.';

/** Information that can wait until the member has seen the list. It opens from a link next to the number of results. */
export function GoodToKnow({ results }: { results: Results }) {
  const texts = useTexts('providerSearch');
  const facts = useSelector(getNoticeFacts, shallowEqual);
  const seeDoctorByVideo = useVideoVisit();
  const { width, height } = useWindowDimensions();
  const [isOpen, setOpen] = useState(false);
  const { total, providers, isAway } = results;

  const referral = isAway ? null : facts.needsNoReferral ? (
    <MessageBanner key="referral">{texts.noReferral}</MessageBanner>
  ) : facts.isMedicare ? null : (
    <LinkedNotice
      key="referral"
      link={texts.networkLink}
      page={texts.networkPage}
      after={texts.networkNotice}
    />
  );
  const others = [
    facts.isPharmacy && <PharmacyNotice key="pharmacy" />,
    total > MANY && <MessageBanner key="many">{texts.threeHundredresultsBannerNative}</MessageBanner>,
    height >= width && facts.isMedicare && providers.some(hasLevel1) && (
      <MessageBanner key="level1">{texts.providerL1IndicatorDesc || ABOUT_LEVEL_1}</MessageBanner>
    ),
    facts.hasOwnEmergencyRoom && (
      <MessageBanner key="ownRoom" hideIcon>
        {texts.erBanner}
      </MessageBanner>
    ),
    facts.isSeenByVideo && !facts.isUrgent && (
      <LinkRow key="video" icon={Video} title={texts.virtualVisit} onPress={seeDoctorByVideo} />
    ),
    facts.hasPreferred && providers.some(({ isPpnProvider }) => isPpnProvider) && (
      <PreferredNotice key="preferred" />
    ),
    facts.careCenter && (
      <PartnerBanner key="partner" careCenter={facts.careCenter} isOlder={Boolean(results.grow)} />
    ),
  ].filter((notice): notice is ReactElement => Boolean(notice));
  if (!referral && !others.length) return null;
  const title = others.length ? texts.goodToKnow : texts.needReferral;
  return (
    <>
      <AppButton kind="smallLink" title={title} onPress={() => setOpen(true)} />
      {isOpen ? (
        <Dialog title={title} closable onDismiss={() => setOpen(false)}>
          {referral}
          {others}
        </Dialog>
      ) : null}
    </>
  );
}
