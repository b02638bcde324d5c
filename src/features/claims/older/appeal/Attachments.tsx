/*
 * Maps what `useAttachments` returns onto the shared `FileList`, and keeps no state of its own.
 * After `files` and `remove` are taken out, `sources` holds the three functions that pick a file.
 */
import { FileList } from '@/components/files/FileList';
import { useTexts } from '@/member/texts';
import type { useAttachments } from './useAttachments';

/** The attachments of an appeal, and the ways to add more. */
export function Attachments({ files, remove, ...sources }: ReturnType<typeof useAttachments>) {
  const texts = useTexts('claims');
  return (
    <FileList
      title={texts.attachment}
      hint={texts.attachmentDesc}
      files={files.map(attached => ({
        key: attached.file.filePath,
        name: attached.file.fileName,
        note: attached.file.readableSize,
        // `remove` compares entries by identity, so it needs this very object and not a copy.
        onRemove: () => remove(attached),
      }))}
      sources={{
        takePhoto: { title: texts.takePhoto, onPress: sources.takePhoto },
        choosePhoto: { title: texts.attachPhoto, onPress: sources.choosePhoto },
        chooseFile: { title: texts.attachFile, onPress: sources.chooseFile },
      }}
    />
  );
}
