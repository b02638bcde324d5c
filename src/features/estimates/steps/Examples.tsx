/*
 * Shows a question with a link that opens a dialog of examples. Whether the dialog is open is
 * known only here; the page around it is told of each opening through onOpen and hears nothing of
 * the closing.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { Dialog } from '@/components/feedback/Dialog';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';

interface ExamplesProps {
  question: string;
  /**
   * The key is both the text of a line and React's key for it, so no two examples in a list may be
   * the same.
   */
  examples: readonly { key: string }[];
  onOpen: () => void;
}

/** Examples for members who don't know what their care is called. */
export function Examples({ question, examples, onOpen }: ExamplesProps) {
  const { lnkEgModal } = useTexts('providerSearch');
  const [isOpen, setOpen] = useState(false);
  const open = () => {
    // Called from the press and not from rendering, so that one opening is reported once, however
    // often the dialog is drawn.
    onOpen();
    setOpen(true);
  };
  return (
    <View style={styles.line}>
      <AppText variant="note">{question}</AppText>
      <AppButton kind="smallLink" title={lnkEgModal} onPress={open} />
      {isOpen ? (
        <Dialog title={lnkEgModal} closable onDismiss={() => setOpen(false)}>
          {examples.map(({ key }) => (
            <AppText key={key}>{`• ${key}`}</AppText>
          ))}
        </Dialog>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10 },
});
