import CalendarClock from 'lucide-react-native/icons/calendar-clock';
import ClipboardList from 'lucide-react-native/icons/clipboard-list';
import HeartPulse from 'lucide-react-native/icons/heart-pulse';
import LifeBuoy from 'lucide-react-native/icons/life-buoy';
import PhoneCall from 'lucide-react-native/icons/phone-call';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { ActionCard } from '@/components/cards/ActionCard';
import { RowCard } from '@/components/cards/Card';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { NurseCallCard } from '@/components/outside/NurseCallCard';
import { openWebPage } from '@/components/outside/openWebPage';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { useRoomFor } from '@/components/text/useRoomFor';
import { careManagement, nextCallOf } from '@/member/careManagement';
import { getOrvStatus } from '@/member/plan/contracts';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { sendEvent, sendScreenView } from '@/services/analytics';
import { colors } from '@/themes/colors';
import { useNurseEvent } from '../nurseEvents';
import type { layouts } from '../screens';
import { Quotes } from './Quotes';
import { Resources } from './Resources';
import { Stories } from './Stories';
import { useProgramTexts } from './useProgramTexts';

const NUMBERS = [1, 2, 3] as const;
const STEP_ICONS = { 1: PhoneCall, 2: ClipboardList, 3: HeartPulse };

/** Describes what a personal nurse can do, with a button to schedule a first call. */
export default function CareManagement() {
  const room = useRoomFor(130);
  const { dispatch } = useStore();
  const { navigate } = useModule<typeof layouts.digital>();
  const { say, bullets, quotes, stories } = useProgramTexts();
  const tell = useNurseEvent();
  const isMedicare = useSelector(getOrvStatus);
  const mayArrange = !useSelector(mayOnlyLook);
  useEffect(() => {
    sendScreenView('careManagement');
    dispatch(careManagement.actions.actionAccessCodeRequest());
    dispatch(careManagement.actions.actionScheduledCallsRequest());
  }, [dispatch]);

  const schedule = (place: 'PRIMARY' | 'SECONDARY') => () => {
    tell(`SCHEDULE_NOW_${place}`);
    if (place === 'PRIMARY')
      sendEvent('CareManagement', 'Navigation CTA', 'user is navigating to Scheduler in CM');
    else sendEvent('CareManagement', 'navigating user to Nurse Schedule flow');
    sendEvent('cta_click', {
      cta_name: 'MCS_Scheduler',
      cta_location: `Care Management (${place === 'PRIMARY' ? 'top' : 'bottom'})`,
    });
    navigate('scheduler');
  };
  const call = useSelector((root: object) =>
    nextCallOf(careManagement.read(root).scheduledCallsSuccess?.data),
  );
  const arrange = (place: 'PRIMARY' | 'SECONDARY') => (
    <AppButton icon={CalendarClock} title={say('scheduleButton')} onPress={schedule(place)} />
  );
  return (
    <>
      <AppHeader text={say('title')} />
      <Screen>
        <AppText variant="title">{say('nurseContentTitle')}</AppText>
        <AppText>{say('nurseContentBody')}</AppText>
        {call ? (
          <NurseCallCard
            call={call}
            page="CARE_MANAGEMENT"
            onEdit={mayArrange ? () => navigate('scheduler', { appointmentData: call }) : undefined}
          />
        ) : null}
        {mayArrange && !call ? arrange('PRIMARY') : null}
        {bullets.map(text => (
          <View key={text} style={styles.line}>
            <AppText aria-hidden>•</AppText>
            <AppText style={styles.text}>{text}</AppText>
          </View>
        ))}
        {isMedicare ? null : <Support />}
        <SectionHeading title={say('howItWorksTitle')} />
        <AppText>{say('howItWorksBody')}</AppText>
        <RowCard>
          {NUMBERS.map(step => (
            <View key={step} style={styles.row}>
              <Icon of={STEP_ICONS[step]} size={20} color={colors.iconPrimary} />
              <View style={styles.text}>
                <AppText variant="bodyBold">{say(`howItWorksAction${step}`)}</AppText>
                <AppText variant="note">{say(`howItWorksContent${step}`)}</AppText>
              </View>
            </View>
          ))}
        </RowCard>
        <SectionHeading title={say('statsTitle')} />
        <RowCard>
          {NUMBERS.map(number => (
            <View key={number} accessible style={[styles.row, styles.wrapping]}>
              <AppText variant="amount" color={colors.core3Standard}>
                {say(`stat${number}`)}
              </AppText>
              <AppText style={room}>{say(`statContent${number}`)}</AppText>
            </View>
          ))}
        </RowCard>
        <Stories stories={stories} />
        <Quotes quotes={quotes} signature={say('member')} />
        {mayArrange && !call ? (
          <>
            <AppText>{say('scheduleAppointmentBody')}</AppText>
            {isMedicare ? <AppText>{say('scheduleAppointmentTwoBody')}</AppText> : null}
            {arrange('SECONDARY')}
          </>
        ) : null}
        <Resources />
      </Screen>
    </>
  );
}

/** The hours for calling a nurse, for members outside Medicare. */
function Support() {
  const texts = useTexts('careManagement');
  return (
    <ActionCard
      icon={LifeBuoy}
      title={texts.healthCareSupportTitle}
      text={texts.healthCareSupportBody}
      links={[
        {
          title: texts.healthCareSupportButton,
          onPress: () => openWebPage(texts.healthCareSupportLink),
        },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 15, paddingVertical: 12 },
  wrapping: { flexWrap: 'wrap', rowGap: 0 },
  text: { flex: 1 },
});
