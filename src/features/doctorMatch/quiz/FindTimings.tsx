/*
 * Asks for the office hours, the last of the five answers, and then opens the matching doctors.
 * The options come from useMatchChoices, and as long as there are none, ChoicesState takes the
 * place of the radio buttons. A tap only changes local state; pressing next reports the answers,
 * writes the hours to the pdm slice and navigates.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { RadioButtons } from '@/components/form/RadioButtons';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import { pdm } from '../state';
import { ChoicesState } from './ChoicesState';
import { QuizStep } from './QuizStep';
import { useMatchChoices } from './useMatchChoices';

/** Question 5: the office hours. */
export default function FindTimings() {
  const dispatch = useDispatch();
  const texts = useTexts('doctorMatch');
  const { navigate } = useModule<CareScreens>();
  const { state, retry, officeHours } = useMatchChoices();
  const { saveOfficeHours, saveCategoryCode, saveGenderType } = useSelector(pdm.read);
  // Starts from the saved answer, so a member who comes back to this question finds it selected.
  // Leaving without pressing next keeps the slice as it was.
  const [hours, setHours] = useState(saveOfficeHours);
  const appLanguage = useLanguage();
  const goOn = () => {
    sendEvent('pdm_step_hours', hours);
    sendEvent('pdm_complete', {
      opd_provider_type: saveCategoryCode,
      opd_doctor_language: appLanguage,
      opd_doctor_gender: saveGenderType,
      opd_office_hours: hours,
      opd_result_count: '',
    });
    // The results page builds its request from the slice, so hours that stayed in local state
    // would not reach it.
    dispatch(pdm.actions.actionSaveOfficeHours(hours));
    navigate('findDoctorMatch');
  };
  return (
    <QuizStep
      step={5}
      name={texts.hoursName}
      title={texts.hoursTitle}
      note={texts.wishNote}
      then={texts.matchesNext}
      onNext={goOn}
    >
      {officeHours?.length ? (
        <RadioButtons
          boxed
          options={[{ value: '', label: texts.noPref }, ...officeHours]}
          selected={hours}
          onSelect={value => {
            sendEvent('Find Doctor Match scenario', 'officeHours', 'user selected office hours');
            setHours(value);
          }}
        />
      ) : (
        <ChoicesState state={state} retry={retry} />
      )}
    </QuizStep>
  );
}
