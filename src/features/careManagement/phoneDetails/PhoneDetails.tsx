import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { SendingBar } from '@/components/form/SendingBar';
import { AppHeader } from '@/components/page/AppHeader';
import { Inert } from '@/components/page/Inert';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { formatPhoneNumber } from '@/format/formatPhoneNumber';
import { careManagement } from '@/member/careManagement';
import { getOrvStatus } from '@/member/plan/contracts';
import { getMemberContractInfo, getMemberInfo } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { PLAN_ZONES, useTimeThere } from '@/member/useTimeThere';
import { useModule } from '@/navigation/useModule';
import { sendEvent, sendScreenView } from '@/services/analytics';
import { fill } from '@/texts/fill';
import type { layouts } from '../screens';
import { CallFields } from './CallFields';
import { useArrangeCall } from './useArrangeCall';
import { type CallToArrange, useCallForm } from './useCallForm';

const COUNTED = { HOM: 'home', MOB: 'mobile', WRK: 'home' } as const;

const { keepCallMatter } = careManagement.actions;

/** Asks which number the nurse should call, and what the call is about. */
export default function PhoneDetails({ appointmentData, moved }: CallToArrange) {
  const { appointmentDate, appointmentTime } = appointmentData;
  const texts = useTexts('careManagement');
  const language = useLanguage();
  const { navigate, pop } = useModule<typeof layouts.digital>();
  const dispatch = useDispatch();
  const isMedicare = useSelector(getOrvStatus);
  const { firstName = '', lastName = '' } = useSelector(getMemberInfo) ?? {};
  const contractId = useSelector(getMemberContractInfo)?.contractID ?? '';
  const time = useTimeThere(PLAN_ZONES)(appointmentTime, appointmentDate);
  const form = useCallForm({ appointmentData, moved });
  const { number } = form;
  const { notes, need } = form.values;
  useEffect(() => sendScreenView('phoneDetails'), []);

  const { state, send, findOut, isResting, mayLeave } = useArrangeCall({
    wanted: { ...appointmentData, phoneNumber: number },
    moved,
    onArranged: () => {
      dispatch(keepCallMatter({ appointmentDate, appointmentTime, need: need ?? '', notes }));
      sendEvent('CareManagement', 'schedule appointment', 'schedule appointment for user');
      navigate('scheduleDetails', { moved });
    },
    onTaken: () => {
      mayLeave();
      pop({ taken: appointmentTime, appointmentData: moved });
    },
  });
  const arrange = () => {
    const isReady = form.check([
      { fails: () => !number, message: texts.phoneAlert, fields: ['typed'] },
      { fails: () => isMedicare && !need, message: texts.needMissing, fields: ['need'] },
    ]);
    if (!isReady) return;
    const typeOfNeed = need && texts[need];
    const kind = form.onFile.find(own => own.number === number)?.kind;
    sendEvent('phoneDetails', 'user is attempting to schedule an appointment');
    if (isMedicare)
      sendEvent('care_scheduler_complete', {
        care_scheduler_phone: kind ? COUNTED[kind] : 'manual',
        care_scheduler_reason: typeOfNeed,
      });
    return send({
      firstName,
      lastName,
      contractId,
      appointmentDate,
      appointmentTime,
      phoneNumber: number,
      notes: notes.trim(),
      ...(isMedicare && { email: '', typeOfNeed }),
    });
  };
  return (
    <>
      <AppHeader text={texts.title} />
      <Screen
        bottom={
          <SendingBar
            title={texts.scheduleButton}
            state={state}
            words={{ refused: texts.notArranged, unknown: texts.maybeArranged }}
            onPress={arrange}
            onFindOut={findOut}
          >
            {number ? (
              <AppText variant="note" centered>
                {fill(texts.weCall, {
                  number: formatPhoneNumber(number) ?? number,
                  day: formatDate(appointmentDate, 'weekday', { language }) ?? appointmentDate,
                  time,
                })}
              </AppText>
            ) : null}
          </SendingBar>
        }
      >
        <AppText variant="title">{texts.whichNumber}</AppText>
        <Inert isInert={isResting} style={styles.form}>
          <CallFields form={form} />
        </Inert>
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({ form: { gap: 20 } });
