import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AppText } from '@/components/text/AppText';
import { RecordingMark } from '@/components/text/RecordingMark';
import { useTexts } from '@/member/texts';

interface SectionProps {
  title: string;
  /** The current answer as text. */
  answer: string;
  mayEdit: boolean;
  /** The member pressed the button to change this answer on the previous page. */
  isAsked?: boolean;
  onOpen: () => void;
  editor: (close: (isSaved: boolean) => void) => ReactNode;
}

/** One question with its answer, and a button to change it. */
export function Section({ title, answer, mayEdit, isAsked = false, onOpen, editor }: SectionProps) {
  const texts = useTexts('myAccount');
  const [isOpen, setOpen] = useState(isAsked && mayEdit);
  const [isSaved, setSaved] = useState(false);
  const way = answer ? texts.editAnswer : texts.giveAnswer;
  const open = () => {
    onOpen();
    setSaved(false);
    setOpen(true);
  };
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <AppText variant="bodyBold" role="heading" aria-level={2} style={styles.title}>
          {title}
        </AppText>
        {mayEdit && !isOpen ? (
          <AppButton kind="smallLink" title={way} label={`${way}: ${title}`} onPress={open} />
        ) : null}
      </View>
      {isSaved ? <MessageBanner level="success">{texts.answerSaved}</MessageBanner> : null}
      <RecordingMark as="masked">
        {isOpen ? (
          editor(saved => {
            setOpen(false);
            setSaved(saved);
          })
        ) : (
          <AppText>{answer || texts.notAnswered}</AppText>
        )}
      </RecordingMark>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 5 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44, marginTop: -10 },
  title: { flex: 1 },
});
