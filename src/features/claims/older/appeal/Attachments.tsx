import Camera from 'lucide-react-native/icons/camera';
import FileText from 'lucide-react-native/icons/file-text';
import Image from 'lucide-react-native/icons/image';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { useAttachments } from './useAttachments';

/** What goes with an appeal, and the ways to add more. */
export function Attachments({ files, remove, ...sources }: ReturnType<typeof useAttachments>) {
  const texts = useTexts('claims');
  return (
    <View style={styles.section}>
      <AppText variant="heading">{texts.attachment}</AppText>
      <AppText variant="note">{texts.attachmentDesc}</AppText>
      <RowCard>
        {files.map(attached => {
          const { fileName, readableSize, filePath } = attached.file;
          return (
            <View key={filePath} style={styles.file}>
              <View style={styles.name}>
                <AppText variant="bodyBold">{fileName}</AppText>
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
        <LinkRow icon={Camera} title={texts.takePhoto} onPress={sources.takePhoto} />
        <LinkRow icon={Image} title={texts.attachPhoto} onPress={sources.choosePhoto} />
        <LinkRow icon={FileText} title={texts.attachFile} onPress={sources.chooseFile} />
      </RowCard>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 8 },
  file: { flexDirection: 'row', alignItems: 'center', paddingVertical: 6, marginRight: -12 },
  name: { flex: 1 },
});
