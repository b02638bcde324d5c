import { useSelector } from 'react-redux';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { useTexts } from '@/member/texts';
import { AnswerList } from '../questions/AnswerList';
import { booking } from '../state';

/** What the member has told the office. */
export function OwnAnswers() {
  const { yourAnswers } = useTexts('appointmentScheduling');
  const { actualQuestionsArr: questions } = useSelector(booking.read);
  if (!questions.length) return null;
  return (
    <>
      <SectionHeading title={yourAnswers} />
      <AnswerList questions={questions} />
    </>
  );
}
