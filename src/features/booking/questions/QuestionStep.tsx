import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { sendScreenView } from '@/services/analytics';
import { booking } from '../state';
import type { OpenVisit } from '../visit/useVisit';
import { VisitPage } from '../visit/VisitPage';
import { AnswerField } from './AnswerField';
import { AskOn } from './AskOn';
import { answerIn, canBeAnswered } from './answers';
import type { Questionnaire } from './useQuestionnaire';

interface QuestionStepProps {
  visit: OpenVisit;
  position: number;
  questionnaire: Questionnaire;
  onBack: () => void;
  /** Replaces the back button's action if going back discards the change. */
  onGiveUp?: () => void;
  onDone: () => void;
}

/** One of the office's questions. If the app can't show the right input, the member can skip it. */
export function QuestionStep({
  visit,
  position,
  questionnaire,
  onBack,
  onGiveUp,
  onDone,
}: QuestionStepProps) {
  const texts = useTexts('appointmentScheduling');
  const question = useSelector((root: object) => booking.read(root).actualQuestionsArr[position]);
  const [answers, setAnswers] = useState(question?.answers ?? []);
  const [isWrong, setWrong] = useState(false);
  useEffect(() => sendScreenView('Landed on Book Appointment Questionnaire page'), []);
  if (!question) return null;

  const canAnswer = canBeAnswered(question);
  const isAnswered = answerIn({ ...question, answers }).length > 0;
  const keep = () => canAnswer && questionnaire.answer(position, answers);
  const goBack = () => {
    questionnaire.giveUp();
    if (isAnswered) keep();
    onBack();
  };
  const next = () => {
    setWrong(canAnswer && !isAnswered);
    if (canAnswer && !isAnswered) return;
    keep();
    return onDone();
  };
  return (
    <VisitPage
      visit={visit}
      name={`question ${position}`}
      title={question.questionLabel}
      onBack={onGiveUp ?? goBack}
      bottom={<AskOn visit={visit} questionnaire={questionnaire} onPress={next} />}
    >
      {isWrong ? (
        <MessageBanner level="error" onClose={() => setWrong(false)}>
          {texts.allFieldsErrorDesc}
        </MessageBanner>
      ) : null}
      {canAnswer ? (
        <AnswerField
          question={question}
          answers={answers}
          onChange={changed => {
            questionnaire.giveUp();
            setWrong(false);
            setAnswers(changed);
          }}
          isWrong={isWrong}
        />
      ) : (
        <>
          <AppText>{texts.noContent}</AppText>
          <AppText>{texts.canPass}</AppText>
        </>
      )}
    </VisitPage>
  );
}
