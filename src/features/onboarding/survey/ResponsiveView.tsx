/*
 * Shows a short response below the health rating: praise with a link to register, or the nurses
 * with a link and a phone number. `ResponsiveView` lets `reviewOf` choose between the two, and
 * both are drawn by `Review`, which also hands the text to `useAnnouncement`. Presses on their
 * links open the target and are then logged through `useRecordPress`.
 */
import BadgeDollarSign from 'lucide-react-native/icons/badge-dollar-sign';
import HandHeart from 'lucide-react-native/icons/hand-heart';
import { type PropsWithChildren, useContext, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { openWebPage } from '@/components/outside/openWebPage';
import { PhoneNumber } from '@/components/outside/PhoneNumber';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { useAnnouncement } from '@/components/text/useAnnouncement';
import { getOrvStatus } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { ToTop } from '@/navigation/useKeptScroll';
import { writtenRecordTime } from '@/services/recordTime';
import { colors } from '@/themes/colors';
import type { Drawing } from '@/themes/drawings';
import { getHealthSurveyItems } from '../events';
import { HubContext } from '../hub';
import { useRecordStep } from '../useRecordStep';
import { reviewOf } from './reviews';

/** In points. More than the height of any page. */
const END = 10_000;

interface ResponsiveViewProps {
  /** Undefined until the member has rated their health. */
  answerId?: string;
  /** Members who have renewed their plan are always told about its nurses, if these are available to them. */
  renewMemberFlag: boolean;
}

/** Responds to the rating immediately. Its space is reserved. */
export function ResponsiveView({ answerId, renewMemberFlag }: ResponsiveViewProps) {
  const { enableCareManagement } = useContext(HubContext);
  // No rating, no response. If care management is enabled and the member has renewed, the result
  // is 'bottom' even for a rating of excellent. Otherwise the end of the id decides: "good" gives
  // 'top', "fair" gives 'bottom', and an unknown ending gives nothing.
  const review = answerId && reviewOf(answerId, enableCareManagement && renewMemberFlag);
  return (
    <View style={styles.room}>
      {review === 'top' ? <TopReview /> : review === 'bottom' ? <BottomReview /> : null}
    </View>
  );
}

function Review({ icon, title, children }: PropsWithChildren<{ icon: Drawing; title: string }>) {
  // Both reviews pass through here, so a new kind of response is announced as well if it is
  // wrapped in `Review`.
  useAnnouncement(title, children);
  return (
    <>
      <Icon of={icon} size={28} color={colors.iconPrimary} />
      <AppText variant="heading" centered>
        {title}
      </AppText>
      {children}
    </>
  );
}

/** Presses by members with Medicare are logged elsewhere. */
function useRecordPress() {
  // The hooks run on every render, whoever the member is. The check is made only when the returned
  // function is called, because hooks can't be called conditionally.
  const isMedicare = useSelector(getOrvStatus);
  const record = useRecordStep(getHealthSurveyItems, { writeTime: writtenRecordTime });
  return (step: 'REGISTER_NOW' | 'CARE_MANAGEMENT') => {
    if (!isMedicare) record(step);
  };
}

function TopReview() {
  const texts = useTexts('unBoxYourPlan');
  const { ubypRegisterLink } = useTexts('dashboard');
  const record = useRecordPress();
  // The page is opened before the press is logged, so the member doesn't wait for the log.
  // `openNurses` below keeps the same order.
  const register = () => {
    openWebPage(ubypRegisterLink);
    record('REGISTER_NOW');
  };
  return (
    <Review icon={BadgeDollarSign} title={texts.topReviewHeader}>
      <AppText centered>
        {texts.topReviewDesc}
        {texts.topReviewDesc1 ? <AppText variant="bodyBold">{` ${texts.topReviewDesc1} `}</AppText> : ' '}
        {texts.topReviewDesc2}
      </AppText>
      <AppText onPress={register} style={styles.link}>
        {texts.topReviewLink}
      </AppText>
    </Review>
  );
}

/** Scrolls to the phone number on small phones, so that members who aren't well needn't search for it. */
function BottomReview() {
  const texts = useTexts('unBoxYourPlan');
  const record = useRecordPress();
  const scrollTo = useContext(ToTop);
  // `END` is larger than any page, so the height needn't be measured. The effect runs only on
  // mount: changing the rating from fair to poor keeps this same component and doesn't scroll
  // again, but going from good to fair mounts it and does.
  const showNumber = useEffectEvent(() => scrollTo(END));
  useEffect(() => showNumber(), []);
  const openNurses = () => {
    NavigationService.navigate('careManagement', { screen: 'careManagement' });
    record('CARE_MANAGEMENT');
  };
  // The optional second part of the text brings its own leading space, so that no stray space is
  // left when the editors leave it out.
  return (
    <Review icon={HandHeart} title={texts.bottomReviewHeader}>
      <AppText centered>
        {`${texts.bottomReviewDesc} `}
        <AppText onPress={openNurses}>{texts.bottomReviewEmail}</AppText>
        {texts.bottomReviewDesc1 ? ` ${texts.bottomReviewDesc1}` : null}
      </AppText>
      <View style={styles.call}>
        <AppText variant="note">{texts.bottomReviewCallDesc}</AppText>
        <PhoneNumber variant="bodyBold">{texts.bottomReviewCall}</PhoneNumber>
        <AppText variant="note">{texts.bottomReviewCallDesc1}</AppText>
      </View>
    </Review>
  );
}

/**
 * `minHeight` keeps the room at 135 points even when it is empty, so a response up to that height
 * doesn't push down what follows. A taller one, for example with large text, makes it grow.
 */
const styles = StyleSheet.create({
  room: { alignItems: 'center', gap: 4, minHeight: 135, paddingTop: 5 },
  link: { paddingVertical: 10 },
  call: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 6 },
});
