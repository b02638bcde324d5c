import Paperclip from 'lucide-react-native/icons/paperclip';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { useDownload } from '@/components/files/useDownload';
import { useDownloadFailure } from '@/components/files/useDownloadFailure';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { useRoomFor } from '@/components/text/useRoomFor';
import { useTexts } from '@/member/texts';
import { extensionOf } from '@/native/files/fileType';
import type { StoredFile } from '@/services/member/messages';
import { idOf } from '@/services/member/storedFile';
import { ask } from '@/slices/flowMiddleware';
import { fill } from '@/texts/fill';
import { colors } from '@/themes/colors';
import { messages } from '../state';

const { actionGetFileMetadataRequest, actionGetMetaDataRequest } = messages.actions;

interface AttachedFileProps {
  file: StoredFile;
  /** The request that loads the content. */
  call?: typeof actionGetFileMetadataRequest | typeof actionGetMetaDataRequest;
}

/** A file attached to a letter. */
export function AttachedFile({ file, call = actionGetFileMetadataRequest }: AttachedFileProps) {
  const texts = useTexts('messageCenter');
  const store = useStore<object>();
  const download = useDownload();
  const tellFailure = useDownloadFailure();
  const room = useRoomFor(130);
  const { fileName } = file;

  const save = async () => {
    const question = { attachmentId: idOf(file), fileName, sourceSystem: 'RAZE' } as const;
    const outcome = await ask(store, call(question));
    if (outcome.ended === 'void') return;
    const answer = outcome.ended === 'succeeded' ? outcome.answer : null;
    if (!answer?.content) return tellFailure();
    const ending = fileName.lastIndexOf('.');
    const extension = extensionOf(fileName, answer.contentInfo?.fileType);
    const title = ending > 0 ? fileName.slice(0, ending) : fileName;
    await download({ base64: answer.content, title, extension });
  };
  return (
    <View style={styles.file}>
      <Icon of={Paperclip} size={18} color={colors.iconPrimary} />
      <View style={styles.content}>
        <AppText style={[styles.name, room]}>{fileName}</AppText>
        <AppButton
          kind="link"
          title={texts.save}
          label={fill(texts.saveFile, { file: fileName })}
          onPress={save}
          style={{ alignItems: 'flex-end' }}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  file: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    borderTopWidth: 1,
    borderTopColor: colors.listSeparatorPrimary,
  },
  /** Keeps the second line of a name clear of the first. */
  name: { paddingVertical: 8 },
  /** If the name is long and the text is large, the button moves to its own line. */
  content: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10 },
});
