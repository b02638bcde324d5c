import CalendarClock from 'lucide-react-native/icons/calendar-clock';
import CalendarPlus from 'lucide-react-native/icons/calendar-plus';
import MessageSquareText from 'lucide-react-native/icons/message-square-text';
import { useEffect, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { LinkRow } from '@/components/buttons/LinkRow';
import { ActionCard } from '@/components/cards/ActionCard';
import { RowCard } from '@/components/cards/Card';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { handleCalendarSave } from '@/components/outside/handleCalendarSave';
import { openWebPage } from '@/components/outside/openWebPage';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { Label } from '@/components/text/Label';
import { formatDate } from '@/format/formatDate';
import { formatPhoneNumber } from '@/format/formatPhoneNumber';
import { careManagement, isAtSameTime } from '@/member/careManagement';
import { getOrvStatus } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { PLAN_ZONES, useTimeThere } from '@/member/useTimeThere';
import { useModule } from '@/navigation/useModule';
import { sendEvent, sendScreenView } from '@/services/analytics';
import type { ScheduledCall } from '@/services/member/careManagement';
import { fill } from '@/texts/fill';
import { phones } from '@/texts/phones';
import { CallOff } from '../CallOff';
import { useNurseEvent } from '../nurseEvents';
import type { layouts } from '../screens';

/** Confirms that a nurse will call. */
export default function ScheduleDetails({ moved }: { moved?: ScheduledCall }) {
  const texts = useTexts('careManagement');
  const general = useTexts('general');
  const language = useLanguage();
  const timeThere = useTimeThere(PLAN_ZONES);
  const { dispatch } = useStore();
  const { navigate, popToTop, returnTo } = useModule<typeof layouts.digital>();
  const tell = useNurseEvent();
  const isMedicare = useSelector(getOrvStatus);
  const { scheduleCallSuccess, scheduledCallsSuccess } = useSelector(careManagement.read);
  const arranged = scheduleCallSuccess?.data;
  const [isConfirmed, setConfirmed] = useState(true);
  useEffect(() => {
    sendScreenView('scheduleDetails');
    dispatch(careManagement.actions.actionScheduledCallsRequest());
  }, [dispatch]);

  const hasMoved = moved && !isAtSameTime(moved, arranged);
  const stillStands = hasMoved && scheduledCallsSuccess?.data?.some(other => isAtSameTime(other, moved));
  const inWords = ({ appointmentDate, appointmentTime }: ScheduledCall) =>
    `${formatDate(appointmentDate, 'weekday', { language }) ?? appointmentDate}, ${timeThere(appointmentTime, appointmentDate)}`;

  const save = async () => {
    if (!arranged) return;
    sendEvent('scheduleDetails', 'User is attempting to save the date to calendar');
    if (isMedicare) sendEvent('cta_click', { cta_name: 'MCS_Calendar', cta_location: 'Care Scheduler' });
    const { appointmentTime, appointmentDate } = arranged;
    await handleCalendarSave(arranged, general, timeThere(appointmentTime, appointmentDate));
  };
  const move = () => {
    tell('CARE_MANAGEMENT_SCHEDULER_EDIT_CALL_DETAILS');
    if (isMedicare) sendEvent('cta_click', { cta_name: 'MSC_Edit_Call', cta_location: 'Care Scheduler' });
    else
      sendEvent(
        'scheduleDetails',
        'User has selected to edit their appointment and is being taken back to scheduler',
      );
    navigate('scheduler', { appointmentData: arranged });
  };
  /**
   * Also works for members who came straight to the calendar. The way back must never lead to a call that is already
   * scheduled.
   */
  const toFirstPage = () => {
    popToTop();
    returnTo('careManagement');
  };
  const goBack = () => {
    tell('CARE_MANAGEMENT_SCHEDULER_BACK_TO_CARE_MANAGEMENT');
    sendEvent('scheduleDetails', 'User is navigating back to caremanagement screen');
    toFirstPage();
  };
  return (
    <>
      <AppHeader text={texts.title} onBack={toFirstPage} />
      <Screen
        bottom={
          <>
            <AppButton icon={CalendarPlus} title={texts.addToCalendar} onPress={save} />
            <AppButton kind="outlined" title={texts.backTo} onPress={goBack} />
          </>
        }
      >
        <AppText variant="title">{texts.confirmTitle}</AppText>
        {arranged && isConfirmed ? (
          <MessageBanner level="success" onClose={isMedicare ? () => setConfirmed(false) : undefined}>
            {texts.scheduledCall}
          </MessageBanner>
        ) : null}
        {stillStands ? (
          <MessageBanner level="warning">
            {fill(texts.earlierStands, { when: inWords(moved), number: phones.memberServices.number })}
          </MessageBanner>
        ) : null}
        {arranged ? (
          <RowCard>
            <Label
              title={texts.when}
              value={inWords(arranged)}
              variant="amount"
              style={{ paddingVertical: 10 }}
            />
            <Label
              title={texts.whichNumberWeCall}
              value={formatPhoneNumber(arranged.phoneNumber) ?? arranged.phoneNumber}
              variant="bodyBold"
              style={{ paddingVertical: 10 }}
            />
          </RowCard>
        ) : null}
        <AppText variant="note">{texts.keepFree}</AppText>
        {hasMoved && !stillStands ? <AppText variant="note">{texts.oldEntry}</AppText> : null}
        <SectionHeading title={texts.ifSomethingComesUp} />
        <RowCard>
          <LinkRow icon={CalendarClock} title={texts.editCall} note={texts.editCallNote} onPress={move} />
          <CallOff />
        </RowCard>
        {isMedicare ? null : (
          <ActionCard
            icon={MessageSquareText}
            title={texts.surveyTitle}
            text={texts.surveyText}
            links={[{ title: texts.surveyButton, onPress: () => openWebPage(texts.surveyLink) }]}
          />
        )}
      </Screen>
    </>
  );
}
