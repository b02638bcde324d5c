import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { ThreadMessage } from '@/services/member/messages';
import { idOf } from '@/services/member/storedFile';
import { AttachedFile } from '../files/AttachedFile';
import { LetterText } from './LetterText';
import { ownWords } from './ownWords';
import { getDayAndTime } from './times';

/** One letter of a conversation, from the member or the plan. */
export function Letter({ letter }: { letter: ThreadMessage }) {
  const texts = useTexts('messageCenter');
  const language = useLanguage();
  const isOwn = letter.from === 'Member';
  return (
    <Card style={[styles.letter, isOwn && styles.own]}>
      <View style={styles.head}>
        <AppText variant="bodyBold">{isOwn ? texts.you : letter.from}</AppText>
        <AppText variant="note">{getDayAndTime(letter.createtimestamp, language)}</AppText>
      </View>
      <LetterText>{isOwn ? ownWords(letter.message) : letter.message}</LetterText>
      {letter.attachments?.map(file => (
        <AttachedFile key={idOf(file)} file={file} />
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  letter: { gap: 8 },
  own: { marginLeft: 25 },
  head: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 10 },
});
