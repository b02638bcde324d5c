import { View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import type { VendorQuestion } from '@/services/member/appointments';
import { wordsOf } from './answers';

/** What the office asked, and what the member answered. */
export const Answers = ({ questions }: { questions: readonly VendorQuestion[] }) =>
  questions.map(question => {
    const words = wordsOf(question);
    return question.questionLabel && words.length ? (
      <View key={question.questionId} accessible>
        <AppText variant="note">{question.questionLabel}</AppText>
        <AppText>{words.join(', ')}</AppText>
      </View>
    ) : null;
  });
