import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { DropDownButton } from '@/components/form/DropDownButton';
import { useTexts } from '@/member/texts';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import { pdm } from '../state';
import { ChoicesState } from './ChoicesState';
import { QuizStep } from './QuizStep';
import { useMatchChoices } from './useMatchChoices';

/** Question 3: the doctor's language. */
export default function FindLanguagePref() {
  const dispatch = useDispatch();
  const texts = useTexts('doctorMatch');
  const { navigate } = useModule<CareScreens>();
  const { state, retry, languages } = useMatchChoices();
  const [language, setLanguage] = useState(useSelector(pdm.read).saveLanguageType);
  const goOn = () => {
    sendEvent('pdm_step_language', language);
    dispatch(pdm.actions.actionSaveLanguageType(language));
    navigate('findGender');
  };
  return (
    <QuizStep
      step={3}
      name={texts.languageName}
      title={texts.languageTitle}
      note={texts.wishNote}
      then={texts.genderNext}
      onNext={goOn}
    >
      {languages?.length ? (
        <DropDownButton
          title={texts.language}
          entries={[{ value: '', label: texts.noPref }, ...languages]}
          selected={language}
          onSelect={({ value }) => {
            sendEvent('Find Doctor Match scenario', 'doctorLanguage', 'user selected a language: ');
            setLanguage(value);
          }}
        />
      ) : (
        <ChoicesState state={state} retry={retry} />
      )}
    </QuizStep>
  );
}
