import CalendarClock from 'lucide-react-native/icons/calendar-clock';
import ClipboardList from 'lucide-react-native/icons/clipboard-list';
import FileDown from 'lucide-react-native/icons/file-down';
import HeartPulse from 'lucide-react-native/icons/heart-pulse';
import PhoneCall from 'lucide-react-native/icons/phone-call';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { LinkRow } from '@/components/buttons/LinkRow';
import { Card, RowCard } from '@/components/cards/Card';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { Pager } from '@/components/lists/Pager';
import { openWebPage } from '@/components/outside/openWebPage';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { careManagement } from '@/member/careManagement';
import { mayOnlyLook } from '@/member/memberInfo';
import { useModule } from '@/navigation/useModule';
import { sendEvent, sendScreenView } from '@/services/analytics';
import { colors } from '@/themes/colors';
import { useNurseEvent } from '../nurseEvents';
import type { layouts } from '../screens';
import { useProgramTexts } from './useProgramTexts';

const NUMBERS = [1, 2, 3] as const;
const STEP_ICONS = { 1: PhoneCall, 2: ClipboardList, 3: HeartPulse };

/** What a nurse of one's own can do, and the way to a first call. */
export default function CareManagement() {
  const { dispatch } = useStore();
  const { navigate } = useModule<typeof layouts.digital>();
  const { say, sayAll } = useProgramTexts();
  const tell = useNurseEvent();
  const mayArrange = !useSelector(mayOnlyLook);
  useEffect(() => {
    sendScreenView('careManagement');
    dispatch(careManagement.actions.actionAccessCodeRequest());
  }, [dispatch]);

  const schedule = (place: 'PRIMARY' | 'SECONDARY') => () => {
    tell(`SCHEDULE_NOW_${place}`);
    sendEvent('cta_click', {
      cta_name: 'MCS_Scheduler',
      cta_location: `Care Management (${place === 'PRIMARY' ? 'top' : 'bottom'})`,
    });
    navigate('scheduler');
  };
  const button = (place: 'PRIMARY' | 'SECONDARY') =>
    mayArrange ? (
      <AppButton icon={CalendarClock} title={say('scheduleButton')} onPress={schedule(place)} />
    ) : null;
  return (
    <>
      <AppHeader text={say('title')} />
      <Screen>
        <AppText variant="title">{say('nurseContentTitle')}</AppText>
        <AppText>{say('nurseContentBody')}</AppText>
        {button('PRIMARY')}
        {sayAll('nurseBullet').map(text => (
          <View key={text} style={styles.line}>
            <AppText aria-hidden>•</AppText>
            <AppText style={styles.text}>{text}</AppText>
          </View>
        ))}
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
            <View key={number} accessible style={styles.row}>
              <AppText variant="amount" color={colors.core3Standard}>
                {say(`stat${number}`)}
              </AppText>
              <AppText style={styles.text}>{say(`statContent${number}`)}</AppText>
            </View>
          ))}
        </RowCard>
        <Quotes />
        <AppText>{say('scheduleAppointmentBody')}</AppText>
        {button('SECONDARY')}
        <Resources />
      </Screen>
    </>
  );
}

/** What other members say, one at a time. */
function Quotes() {
  const { say, sayAll } = useProgramTexts();
  const tell = useNurseEvent();
  const [place, setPlace] = useState(0);
  const quotes = sayAll('userMessage');
  if (!quotes.length) return null;
  const turn = (page: number) => {
    tell(page - 1 > place ? 'QUOTE_FORWARD' : 'QUOTE_BACKWARD');
    setPlace(page - 1);
  };
  return (
    <Card style={styles.quote}>
      <AppText>“{quotes[place]}”</AppText>
      <AppText variant="note">{say('member')}</AppText>
      <Pager compact page={place + 1} pageCount={quotes.length} onPage={turn} />
    </Card>
  );
}

function Resources() {
  const { say } = useProgramTexts();
  const tell = useNurseEvent();
  const open = (number: (typeof NUMBERS)[number]) => () => {
    const link = say(`resourceLink${number}`);
    if (number === 3) tell('DOWNLOAD_FLYER');
    else sendEvent('CareManagement', 'Opening Resource link', link);
    openWebPage(link);
  };
  return (
    <RowCard>
      {NUMBERS.map(number =>
        say(`resourceLink${number}`) ? (
          <LinkRow
            key={number}
            icon={FileDown}
            title={say(`resourceLabel${number}`)}
            onPress={open(number)}
          />
        ) : null,
      )}
    </RowCard>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 15, paddingVertical: 12 },
  text: { flex: 1 },
  quote: { gap: 8 },
});
