import Camera from 'lucide-react-native/icons/camera';
import FileText from 'lucide-react-native/icons/file-text';
import Image from 'lucide-react-native/icons/image';
import X from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTexts } from '@/member/texts';
import { colors } from '@/themes/colors';
import { AppButton } from '../buttons/AppButton';
import { IconButton } from '../buttons/IconButton';
import { LinkRow } from '../buttons/LinkRow';
import type { Press } from '../buttons/usePress';
import { RowCard } from '../cards/Card';
import { AppText } from '../text/AppText';
import { useAnnouncement } from '../text/useAnnouncement';
import { useFileWords } from './useFileWords';

export interface ListedFile {
  key: string | number;
  name: string;
  /** Its size, or the progress of its upload. */
  note?: string;
  /** It is still uploading. Its arrival is read out. */
  isRunning?: boolean;
  /** Something about it needs attention. */
  isWrong?: boolean;
  onRemove: Press;
  /** For a file that didn't arrive. */
  onRetry?: Press;
}

const SOURCES = [
  ['takePhoto', Camera],
  ['choosePhoto', Image],
  ['chooseFile', FileText],
] as const;

interface FileListProps {
  title: string;
  hint?: string;
  files: readonly ListedFile[];
  /** The ways to add more, with the page's own titles. Omitted when no more files are allowed. */
  sources?: Readonly<Record<(typeof SOURCES)[number][0], { title: string; onPress: Press }>>;
}

/** The attachments of a letter or a form, and the ways to add more. */
export function FileList({ title, hint, files, sources }: FileListProps) {
  const [known] = useState(() => files.map(({ key }) => key));
  return (
    <View style={styles.section}>
      <AppText variant="heading">{title}</AppText>
      {hint ? <AppText variant="note">{hint}</AppText> : null}
      <RowCard>
        {files.map(({ key, ...file }) => (
          <FileRow key={key} {...file} isKnown={known.includes(key)} />
        ))}
        {sources ? SOURCES.map(([key, icon]) => <LinkRow key={key} icon={icon} {...sources[key]} />) : null}
      </RowCard>
    </View>
  );
}

interface FileRowProps extends Omit<ListedFile, 'key'> {
  /** It was there when the page opened. */
  isKnown: boolean;
}

function FileRow({ name, note, isRunning, isWrong, onRemove, onRetry, isKnown }: FileRowProps) {
  const words = useFileWords();
  const news = note ? `${name}, ${note}` : name;
  const [old] = useState(isKnown ? news : undefined);
  useAnnouncement(isRunning || news === old ? null : news);
  const { tryAgain } = useTexts('general');
  return (
    <View style={styles.file}>
      <View style={styles.name}>
        <AppText variant="bodyBold" color={isWrong ? colors.labelFieldError : undefined}>
          {name}
        </AppText>
        {note ? (
          <AppText variant="note" color={isWrong ? colors.labelFieldError : undefined}>
            {note}
          </AppText>
        ) : null}
      </View>
      {onRetry ? <AppButton kind="link" title={tryAgain} onPress={onRetry} /> : null}
      <IconButton icon={X} label={words.removeFile(name)} onPress={onRemove} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 8 },
  file: { flexDirection: 'row', alignItems: 'center', paddingVertical: 6, marginRight: -12 },
  name: { flex: 1 },
});
