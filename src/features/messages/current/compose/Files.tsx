import Camera from 'lucide-react-native/icons/camera';
import FileText from 'lucide-react-native/icons/file-text';
import Image from 'lucide-react-native/icons/image';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { IconButton } from '@/components/buttons/IconButton';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { idOf } from '../../attachments';
import type { useMessageFiles } from '../../useMessageFiles';
import { useReport } from '../../useReport';

interface FileRowProps {
  name: string;
  note?: string;
  onRemove: () => void;
  onRetry?: () => void;
}

function FileRow({ name, note, onRemove, onRetry }: FileRowProps) {
  const texts = useTexts('messageCenter');
  const { tryAgain } = useTexts('general');
  return (
    <View style={styles.file}>
      <View style={styles.name}>
        <AppText variant="bodyBold">{name}</AppText>
        {note ? (
          <AppText variant="note" aria-live="polite">
            {note}
          </AppText>
        ) : null}
      </View>
      {onRetry ? <AppButton kind="link" title={tryAgain} onPress={onRetry} /> : null}
      <IconButton icon={X} label={texts.removeFile.replace('[file]', () => name)} onPress={onRemove} />
    </View>
  );
}

/** What goes with a letter, how far it has come, and the ways to add more. */
export function Files(props: ReturnType<typeof useMessageFiles>) {
  const texts = useTexts('messageCenter');
  const report = useReport();
  const adding = (add: () => Promise<void>) => () => {
    report('ATTACH_A_FILE', 'COMPOSE');
    void add();
  };
  return (
    <View style={styles.section}>
      <AppText variant="heading">{texts.attachments}</AppText>
      <AppText variant="note">{texts.attachmentsHint}</AppText>
      <RowCard>
        {props.files.map(file => (
          <FileRow
            key={idOf(file)}
            name={file.fileName}
            note={'readableSize' in file ? file.readableSize : undefined}
            onRemove={() => props.remove(file)}
          />
        ))}
        {props.uploads.map(upload => (
          <FileRow
            key={upload.id}
            name={upload.file.fileName}
            note={
              upload.hasFailed
                ? texts.notUploaded
                : texts.uploading.replace('[share]', String(Math.round((upload.progress ?? 0) * 100)))
            }
            onRemove={() => props.stop(upload)}
            onRetry={upload.hasFailed && (() => void props.retry(upload))}
          />
        ))}
        {props.hasRoom ? (
          <LinkRow icon={Camera} title={texts.takePhoto} onPress={adding(props.openCamera)} />
        ) : null}
        {props.hasRoom ? (
          <LinkRow icon={Image} title={texts.choosePhoto} onPress={adding(props.openGallery)} />
        ) : null}
        {props.hasRoom ? (
          <LinkRow icon={FileText} title={texts.chooseFile} onPress={adding(props.openFile)} />
        ) : null}
      </RowCard>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 8 },
  file: { flexDirection: 'row', alignItems: 'center', paddingVertical: 6, marginRight: -12 },
  name: { flex: 1 },
});
