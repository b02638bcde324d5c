import { useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { useFormValue } from '@/components/form/useFormValue';
import { PageState } from '@/components/page/PageState';
import { AskedForVisit } from '../booked/AskedForVisit';
import { BookedVisit } from '../booked/BookedVisit';
import { QuestionStep } from '../questions/QuestionStep';
import { useQuestionnaire } from '../questions/useQuestionnaire';
import { AskedBefore } from '../review/AskedBefore';
import { ContactStep } from '../review/ContactStep';
import { ReviewStep } from '../review/ReviewStep';
import { useBookVisit } from '../review/useBookVisit';
import { doctorOf, type OwnVisitNote } from '../review/useOwnVisit';
import { isReadyToBook } from '../selectors';
import { booking, type Reach } from '../state';
import { TimeStep } from '../time/TimeStep';
import { MoreStep } from './MoreStep';
import { OfficeCall } from './OfficeCall';
import { TypeStep } from './TypeStep';
import { useNewReach } from './useNewReach';
import type { OpenVisit } from './useVisit';
import { VisitPage } from './VisitPage';
import type { Wish } from './Wish';

type StepKey = 'type' | 'more' | 'questions' | 'time' | 'contact' | 'review';

interface VisitStepsProps {
  visit: OpenVisit;
  reach: Reach;
  own: OwnVisitNote;
}

/** The steps of a booking, with the way forward and back. */
export function VisitSteps({ visit, reach, own }: VisitStepsProps) {
  const { getState } = useStore<object>();
  const [step, setStep] = useState<StepKey>('type');
  const [question, setQuestion] = useState(0);
  /** The step that the member opened from the review to change something. Afterwards, they return to the review. */
  const [changed, setChanged] = useState<StepKey>();
  const isReady = useSelector(isReadyToBook);
  useNewReach(reach);
  const [wish, setWish] = useFormValue<Wish>('wish', { reason: '' }, doctorOf(visit.provider));
  const secondary = useSelector((root: object) => booking.read(root).SecondDropDownArr);
  const questionnaire = useQuestionnaire(visit);
  const sending = useBookVisit({ visit, wish, own, onTaken: () => setStep('time') });

  const review = () => {
    sending.forgetRefusal();
    setChanged(undefined);
    setStep('review');
  };
  /** Continues to the next question, or to the times if there are no more questions. */
  const askOn = async (from: number, more: Wish['more']) => {
    const isWhole = () => changed !== undefined && isReadyToBook(getState());
    const next = from < 0 && isWhole() ? 'end' : await questionnaire.after(from, more);
    if (next === undefined) return;
    if (next !== 'end') setQuestion(next);
    if (next === 'end' && isWhole()) review();
    else setStep(next === 'end' ? 'time' : 'questions');
  };
  const change = (next: StepKey) => {
    setQuestion(0);
    setChanged(next);
    setStep(next);
  };
  /** Going back from a change returns to the review and changes nothing. */
  const giveUp = changed === step && isReady && !(step === 'questions' && question) ? review : undefined;
  const beforeQuestions = () => setStep(secondary.length ? 'more' : 'type');
  const beforeTimes = () => {
    const asked = booking.read(getState()).actualQuestionsArr.length;
    setQuestion(asked - 1);
    if (asked) setStep('questions');
    else beforeQuestions();
  };

  if (sending.booked)
    return visit.isAskedFor ? (
      <AskedForVisit visit={visit} answer={sending.booked} />
    ) : (
      <BookedVisit visit={visit} />
    );
  if (sending.state === 'unknown' || (sending.state === 'sending' && sending.isTriedAgain))
    return (
      <AskedBefore
        visit={visit}
        times={sending.times}
        onGoOn={sending.tryAgain}
        sendsAgain
        isBusy={sending.state === 'sending'}
      />
    );
  if (questionnaire.refusal)
    return (
      <VisitPage
        visit={visit}
        name="closed"
        onBack={questionnaire.giveUp}
        bottom={<OfficeCall visit={visit} isMain />}
      >
        <PageState state="empty" title={questionnaire.refusal} />
      </VisitPage>
    );
  switch (step) {
    case 'type':
      return (
        <TypeStep
          visit={visit}
          wish={wish}
          onWish={setWish}
          questionnaire={questionnaire}
          onBack={giveUp}
          onDone={() =>
            booking.read(getState()).SecondDropDownArr.length ? setStep('more') : askOn(-1, undefined)
          }
        />
      );
    case 'more':
      return (
        <MoreStep
          visit={visit}
          wish={wish}
          onWish={setWish}
          questionnaire={questionnaire}
          onBack={() => setStep('type')}
          onDone={more => askOn(-1, more)}
        />
      );
    case 'questions':
      return (
        <QuestionStep
          key={question}
          visit={visit}
          position={question}
          questionnaire={questionnaire}
          onBack={question > 0 ? () => setQuestion(question - 1) : beforeQuestions}
          onGiveUp={giveUp}
          onDone={() => askOn(question, wish.more)}
        />
      );
    case 'time':
      return (
        <TimeStep
          visit={visit}
          wish={wish}
          taken={sending.taken}
          onBack={giveUp ?? beforeTimes}
          onDone={changed ? review : () => setStep('contact')}
        />
      );
    case 'contact':
      return (
        <ContactStep
          visit={visit}
          reach={reach}
          onBack={() => setStep('time')}
          onGiveUp={giveUp}
          onDone={review}
        />
      );
    case 'review':
      return (
        <ReviewStep
          visit={visit}
          wish={wish}
          sending={sending}
          onChange={change}
          onBack={() => setStep('contact')}
        />
      );
  }
}
