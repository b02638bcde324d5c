import { View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { useLanguage } from '@/member/useLanguage';
import type { VendorQuestion } from '@/services/member/appointments';
import { dayIn, wordsOf } from './answers';

/** The office's questions with the member's answers. */
export function AnswerList({ questions }: { questions: readonly VendorQuestion[] }) {
  const language = useLanguage();
  const inWords = (question: VendorQuestion) =>
    question.questionUI === 'date'
      ? wordsOf(question).map(day => formatDate(dayIn(day), 'long', { language }) ?? day)
      : wordsOf(question);
  return questions.map(question => {
    const words = inWords(question);
    return question.questionLabel && words.length ? (
      <View key={question.questionId} accessible>
        <AppText variant="note">{question.questionLabel}</AppText>
        <AppText>{words.join(', ')}</AppText>
      </View>
    ) : null;
  });
}
