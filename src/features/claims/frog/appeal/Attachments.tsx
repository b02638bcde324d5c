/*
 * Lists the files that `useAttachments` holds, each with its size and a remove button, and ends
 * with the button that asks for another. It keeps no state of its own: `ask` and `remove` change
 * the hook's list, and the new list comes back as props.
 */
import Paperclip from 'lucide-react-native/icons/paperclip';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/AppButton';
import { AppText } from '@/components/AppText';
import { RowCard } from '@/components/Card';
import { IconButton } from '@/components/IconButton';
import { useTexts } from '@/session/texts';
import type { useAttachments } from './useAttachments';

/** What goes with an appeal, and the way to add more. */
export function Attachments({ files, ask, remove }: ReturnType<typeof useAttachments>) {
  const texts = useTexts('claims');
  return (
    <View style={styles.section}>
      <AppText variant="heading">{texts.attachment}</AppText>
      <AppText variant="note">{texts.attachmentDesc}</AppText>
      {files.length ? (
        <RowCard>
          {files.map(attached => {
            const { fileName, readableSize, filePath } = attached.file;
            // React tells the rows apart by path, as two files can share a name. `remove` needs
            // this very `attached` object, since the hook compares by identity and a copy would
            // match nothing.
            return (
              <View key={filePath} style={styles.file}>
                <View style={styles.name}>
                  <AppText>{fileName}</AppText>
                  <AppText variant="note">{readableSize}</AppText>
                </View>
                <IconButton
                  icon={X}
                  label={texts.removeFile.replace('[file]', fileName)}
                  onPress={() => remove(attached)}
                />
              </View>
            );
          })}
        </RowCard>
      ) : null}
      <AppButton kind="outlined" icon={Paperclip} title={texts.addFile} onPress={ask} />
    </View>
  );
}

/**
 * `name` takes the spare width, which keeps the remove buttons in line.
 */
const styles = StyleSheet.create({
  section: { gap: 10 },
  file: { flexDirection: 'row', alignItems: 'center', paddingVertical: 6, marginRight: -12 },
  name: { flex: 1 },
});
