/*
 * Turns the files of a letter and its running or failed uploads into the rows of one list, arrived
 * files first. Removing an arrived file and stopping an upload look the same in the list but call
 * different functions. The three ways to add a file are offered only while there is room.
 */
import { FileList } from '@/components/files/FileList';
import { useTexts } from '@/member/texts';
import { idOf } from '../../attachments';
import type { useMessageFiles } from '../../useMessageFiles';
import { useReport } from '../../useReport';

/** What goes with a letter, how far it has come, and the ways to add more. */
export function Files({ files, uploads, hasRoom, ...props }: ReturnType<typeof useMessageFiles>) {
  const texts = useTexts('messageCenter');
  const report = useReport();
  const adding = (title: string, add: () => Promise<void>) => ({
    title,
    onPress: () => {
      report('ATTACH_A_FILE', 'COMPOSE');
      void add();
    },
  });
  const arrived = files.map(file => ({
    key: idOf(file),
    name: file.fileName,
    note: 'readableSize' in file ? file.readableSize : undefined,
    onRemove: () => props.remove(file),
  }));
  // The share is a fraction: 0.456 is shown as 46, and an upload without progress so far as 0.
  // Only a failed upload gets onRetry; for the others it is false.
  const underWay = uploads.map(upload => ({
    key: upload.id,
    name: upload.file.fileName,
    note: upload.hasFailed
      ? texts.notUploaded
      : texts.uploading.replace('[share]', String(Math.round((upload.progress ?? 0) * 100))),
    onRemove: () => props.stop(upload),
    onRetry: upload.hasFailed && (() => void props.retry(upload)),
  }));
  return (
    <FileList
      title={texts.attachments}
      hint={texts.attachmentsHint}
      files={[...arrived, ...underWay]}
      sources={
        hasRoom
          ? {
              takePhoto: adding(texts.takePhoto, props.openCamera),
              choosePhoto: adding(texts.choosePhoto, props.openGallery),
              chooseFile: adding(texts.chooseFile, props.openFile),
            }
          : undefined
      }
    />
  );
}
