import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { RadioButtons } from '@/components/form/RadioButtons';
import { useTexts } from '@/member/texts';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import { pdm } from '../state';
import { QuizStep } from './QuizStep';

/** Question 4: the doctor's gender. */
export default function FindGender() {
  const dispatch = useDispatch();
  const texts = useTexts('doctorMatch');
  const { navigate } = useModule<CareScreens>();
  const [gender, setGender] = useState(useSelector(pdm.read).saveGenderType);
  const goOn = () => {
    sendEvent('pdm_step_gender', gender.slice(0, 1));
    dispatch(pdm.actions.actionSaveGenderType(gender));
    navigate('findTimings');
  };
  return (
    <QuizStep
      step={4}
      name={texts.genderName}
      title={texts.genderTitle}
      note={texts.wishNote}
      then={texts.hoursNext}
      onNext={goOn}
    >
      <RadioButtons
        boxed
        options={[
          { value: '', label: texts.noPref },
          { value: 'Male', label: texts.man },
          { value: 'Female', label: texts.woman },
        ]}
        selected={gender}
        onSelect={value => {
          sendEvent(
            'Doctor Match scenario',
            'doctorGender',
            'User selected on Drop Down for Gender Selection',
          );
          setGender(value);
        }}
      />
    </QuizStep>
  );
}
