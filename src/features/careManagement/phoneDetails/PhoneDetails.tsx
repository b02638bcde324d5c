import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { AppInput } from '@/components/form/AppInput';
import { PersonField } from '@/components/form/person/PersonField';
import { readPhone } from '@/components/form/person/read';
import { RadioButtons } from '@/components/form/RadioButtons';
import { SendingBar } from '@/components/form/SendingBar';
import { useForm } from '@/components/form/useForm';
import { AppHeader } from '@/components/page/AppHeader';
import { Inert } from '@/components/page/Inert';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { formatPhoneNumber } from '@/format/formatPhoneNumber';
import { careManagement, isAtSameTime } from '@/member/careManagement';
import { getOrvStatus } from '@/member/plan/contracts';
import { getMemberContractInfo, getMemberInfo } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { PLAN_ZONES, useTimeThere } from '@/member/useTimeThere';
import { useModule } from '@/navigation/useModule';
import { sendEvent, sendScreenView } from '@/services/analytics';
import type { MemberPhone, ScheduledCall } from '@/services/member/careManagement';
import { fill } from '@/texts/fill';
import { useNurseEvent } from '../nurseEvents';
import type { layouts } from '../screens';
import { NEEDS, needs } from './needs';
import { ownNumbers } from './ownNumbers';
import { useArrangeCall } from './useArrangeCall';

interface PhoneDetailsProps {
  appointmentData: ScheduledCall & { memberPhoneInfo: readonly MemberPhone[] };
  /** The call that this one takes the place of. */
  moved?: ScheduledCall;
}

const OTHER = 'other';
const KINDS = { HOM: 'homeNumber', MOB: 'mobileNumber', WRK: 'workNumber' } as const;
const COUNTED = { HOM: 'home', MOB: 'mobile', WRK: 'home' } as const;

const { keepCallMatter } = careManagement.actions;
const NEW_MATTER = { need: 'schedulerOption1M', notes: '' };

/** Where the nurse calls, and what about. */
export default function PhoneDetails({ appointmentData, moved }: PhoneDetailsProps) {
  const { memberPhoneInfo, appointmentDate, appointmentTime } = appointmentData;
  const texts = useTexts('careManagement');
  const language = useLanguage();
  const { navigate, pop } = useModule<typeof layouts.digital>();
  const dispatch = useDispatch();
  const tell = useNurseEvent();
  const isMedicare = useSelector(getOrvStatus);
  const { firstName = '', lastName = '' } = useSelector(getMemberInfo) ?? {};
  const contractId = useSelector(getMemberContractInfo)?.contractID ?? '';
  const earlier = readPhone(appointmentData.phoneNumber ?? '') ?? '';
  const onFile = ownNumbers(memberPhoneInfo);
  const isOnFile = onFile.some(own => own.number === earlier);
  /** Another time doesn't change what a call is about. Where the app doesn't know that, the member says it anew. */
  const known = useSelector(careManagement.read).callMatter;
  const matter = moved ? (isAtSameTime(moved, known) ? known : null) : NEW_MATTER;
  const start = {
    choice: isOnFile ? earlier : earlier ? OTHER : (onFile[0]?.number ?? OTHER),
    typed: isOnFile ? '' : earlier,
    notes: matter?.notes ?? '',
    need: needs.find(need => need === matter?.need),
  };
  // Whoever comes back may find another time.
  const { values, errors, field, change, check } = useForm(start, [], {
    about: moved ? 'moved call' : 'new call',
  });
  const { choice, typed, notes, need } = values;
  useEffect(() => sendScreenView('phoneDetails'), []);

  const number = choice === OTHER ? (readPhone(typed) ?? '') : choice;
  const isWhole = number !== '';
  const time = useTimeThere(PLAN_ZONES)(appointmentTime, appointmentDate);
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
    const isReady = check([
      { fails: () => !isWhole, message: texts.phoneAlert, fields: ['typed'] },
      { fails: () => isMedicare && !need, message: texts.needMissing, fields: ['need'] },
    ]);
    if (!isReady) return;
    const typeOfNeed = need && texts[need];
    const kind = onFile.find(own => own.number === number)?.kind;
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
  const options = [
    ...onFile.map(own => ({
      value: own.number,
      label: formatPhoneNumber(own.number) ?? own.number,
      note: texts[KINDS[own.kind]],
    })),
    { value: OTHER, label: texts.schedulerEnterPhoneM },
  ];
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
            {isWhole ? (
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
          <RadioButtons
            options={options}
            selected={choice}
            onSelect={value => change({ choice: value })}
            contentUnder={value =>
              value === OTHER && choice === OTHER ? (
                <PersonField
                  kind="phone"
                  label={texts.enterNumber}
                  {...field('typed')}
                  onChangeText={text => {
                    sendEvent('scheduleDetails', 'User is adding a phone number');
                    change({ typed: text });
                  }}
                />
              ) : null
            }
          />
          {isMedicare ? (
            <RadioButtons
              title={texts.whatAbout}
              options={needs.map(value => ({ value, label: texts[value] }))}
              selected={need}
              error={errors.need}
              onSelect={value => {
                tell(NEEDS[value]);
                change({ need: value });
              }}
            />
          ) : null}
          <AppInput label={texts.notes} {...field('notes')} maxLength={500} multiline isShort />
        </Inert>
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({ form: { gap: 20 } });
