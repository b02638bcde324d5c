import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { DropDownButton } from '@/components/form/DropDownButton';
import { useTexts } from '@/member/texts';
import { sendEvent, sendScreenView } from '@/services/analytics';
import { AskOn } from '../questions/AskOn';
import type { Questionnaire } from '../questions/useQuestionnaire';
import { booking } from '../state';
import type { OpenVisit } from './useVisit';
import { VisitPage } from './VisitPage';
import type { Wish } from './VisitSteps';

interface MoreStepProps {
  visit: OpenVisit;
  wish: Wish;
  onWish: (wish: Wish) => void;
  questionnaire: Questionnaire;
  onBack: () => void;
  onDone: () => void;
}

/** What the office wants to know more closely of this kind of visit. */
export function MoreStep({ visit, wish, onWish, questionnaire, onBack, onDone }: MoreStepProps) {
  const texts = useTexts('appointmentScheduling');
  const { SecondDropDownArr: options, appointmentSchedulingType } = useSelector(booking.read);
  const type = appointmentSchedulingType?.data;
  const [isMissing, setMissing] = useState(false);
  useEffect(() => sendScreenView('Landed on Book Appointment Questionnaire page'), []);
  return (
    <VisitPage
      visit={visit}
      name="more"
      title={type?.label}
      onBack={() => {
        questionnaire.giveUp();
        onBack();
      }}
      bottom={
        <AskOn
          visit={visit}
          questionnaire={questionnaire}
          onPress={() => (wish.more ? onDone() : setMissing(true))}
        />
      }
    >
      <DropDownButton
        title={texts.moreInformation}
        placeholder={texts.pleaseSelect}
        entries={options.map(({ label = '', value }) => ({ label, value }))}
        selected={wish.more?.label}
        onSelect={more => {
          sendEvent('Book Appointment Scenario', 'Appointment Type', 'Selected Appointment Type:');
          questionnaire.giveUp();
          setMissing(false);
          if (wish.more && wish.more.label !== more.label) questionnaire.forgetAnswers();
          onWish({ ...wish, more });
        }}
        error={isMissing ? texts.allFieldsErrorDesc : undefined}
      />
    </VisitPage>
  );
}
