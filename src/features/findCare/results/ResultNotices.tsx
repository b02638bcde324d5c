import Video from 'lucide-react-native/icons/video';
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { shallowEqual, useSelector } from 'react-redux';
import { useOpenNow } from '@/care/provider/useOpenNow';
import { NetworksMissing } from '@/care/search/NetworksMissing';
import { myCareTeam } from '@/care/state';
import { AppButton } from '@/components/buttons/AppButton';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { CallNurse } from '@/components/outside/CallNurse';
import { getPlanKind } from '@/member/plan/memberFlags';
import { useTexts } from '@/member/texts';
import { firstToOpen } from './firstToOpen';
import { LinkedNotice } from './Notices';
import { getNoticeFacts } from './noticeFacts';
import type { Results } from './useResults';
import { useVideoVisit } from './useVideoVisit';

/** Notices that members must see before they read the list. */
export function ResultNotices({ results: { providers, isAway } }: { results: Results }) {
  const texts = useTexts('providerSearch');
  const facts = useSelector(getNoticeFacts, shallowEqual);
  const shoppable = useSelector((root: object) => myCareTeam.read(root).shoppableMode);
  const wantsVideo = useSelector((root: object) => myCareTeam.read(root).isVCO === 'Y');
  const hasNetwork = useSelector(getPlanKind) !== 'supplement';
  const partners = hasNetwork ? texts.partnerNotice : texts.anywhereNotice;
  const seeDoctorByVideo = useVideoVisit();
  const closedUntil = useOpenNow(facts.isUrgent ? firstToOpen(providers) : undefined, {
    opensToday: texts.allOpenToday,
    closedUntil: texts.allClosedUntil,
  });
  const { width, height } = useWindowDimensions();
  const [isClosed, setClosed] = useState(false);
  return (
    <>
      {isAway ? (
        <MessageBanner>{wantsVideo ? `${partners} ${texts.partnerVideoNotice}` : partners}</MessageBanner>
      ) : (
        <NetworksMissing />
      )}
      {height >= width && shoppable ? (
        <MessageBanner title={texts.rewardsShoppableTitle}>
          {`${shoppable === 'mri_rewards' ? texts.rewardsMriContent : texts.rewardsCtScanContent} ${texts.rewardsBaseContent}`}
        </MessageBanner>
      ) : null}
      {closedUntil ? <MessageBanner>{closedUntil}</MessageBanner> : null}
      {closedUntil && facts.isSeenByVideo ? (
        <AppButton icon={Video} title={texts.virtualVisit} onPress={seeDoctorByVideo} />
      ) : facts.isUrgent && facts.isSeenByVideo ? (
        <RowCard>
          <LinkRow icon={Video} title={texts.virtualVisit} onPress={seeDoctorByVideo} />
        </RowCard>
      ) : null}
      {closedUntil ? <CallNurse kind="outlined" /> : null}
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
