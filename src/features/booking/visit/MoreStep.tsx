/*
 * Asks the office's second question about the chosen kind of visit, with the options that TypeStep
 * put in the store. The pick stays local until the member goes on, and is then passed up through
 * onWish and onDone. Picking something else than before starts the questionnaire anew, and a
 * banner says so beforehand if there are answers or a time to lose.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { DropDownButton } from '@/components/form/DropDownButton';
import { useTexts } from '@/member/texts';
import { sendEvent, sendScreenView } from '@/services/analytics';
import { AskOn } from '../questions/AskOn';
import type { Questionnaire } from '../questions/useQuestionnaire';
import { booking } from '../state';
import type { OpenVisit } from './useVisit';
import { VisitPage } from './VisitPage';
import type { Wish } from './Wish';

interface MoreStepProps {
  visit: OpenVisit;
  wish: Wish;
  onWish: (wish: Wish) => void;
  questionnaire: Questionnaire;
  onBack: () => void;
  onDone: (more: Wish['more']) => void;
}

/** The office's additional question about this kind of visit. */
export function MoreStep({ visit, wish, onWish, questionnaire, onBack, onDone }: MoreStepProps) {
  const texts = useTexts('appointmentScheduling');
  const dispatch = useDispatch();
  const {
    SecondDropDownArr: options,
    appointmentSchedulingType,
    actualQuestionsArr,
    appointmentSchedulingTime,
  } = useSelector(booking.read);
  const type = appointmentSchedulingType?.data;
  const [picked, setPicked] = useState(wish.more);
  const [isMissing, setMissing] = useState(false);
  useEffect(() => sendScreenView('Landed on Book Appointment Questionnaire page'), []);

  // A first answer isn't a change. With "A" applied, picking "B" makes this true, and going back
  // to "A" makes it false again, so nothing is reset.
  const isOther = wish.more !== undefined && picked?.label !== wish.more.label;
  const hasProgress = actualQuestionsArr.length > 0 || appointmentSchedulingTime !== null;
  const next = () => {
    if (!picked) return setMissing(true);
    if (isOther) {
      questionnaire.beginAnew();
      // The options were read before the questionnaire began anew, and are written back after it,
      // so that this page's list is in the store whatever the reset did.
      dispatch(booking.actions.changeSecondDropDownArr(options));
    }
    onWish({ ...wish, more: picked });
    // Passes the pick along, because the wish in this render is still the old one.
    return onDone(picked);
  };
  return (
    <VisitPage
      visit={visit}
      name="more"
      title={type?.label}
      onBack={() => {
        // Ends what the questionnaire is doing before the page goes away. A new pick does the
        // same.
        questionnaire.giveUp();
        onBack();
      }}
      bottom={<AskOn visit={visit} questionnaire={questionnaire} onPress={next} />}
    >
      <DropDownButton
        title={texts.moreInformation}
        placeholder={texts.pleaseSelect}
        entries={options.map(({ label = '', value }) => ({ label, value }))}
        selected={picked?.label}
        onSelect={more => {
          sendEvent('Book Appointment Scenario', 'Appointment Type', 'Selected Appointment Type:');
          questionnaire.giveUp();
          setMissing(false);
          setPicked(more);
        }}
        error={isMissing ? texts.allFieldsErrorDesc : undefined}
      />
      {isOther && hasProgress ? <MessageBanner>{texts.otherType}</MessageBanner> : null}
    </VisitPage>
  );
}
