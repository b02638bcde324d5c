import { FileList } from '@/components/files/FileList';
import { useTexts } from '@/member/texts';
import type { useMessageFiles } from '../files/useMessageFiles';
import { useReport } from '../useReport';

interface FilesFieldProps extends ReturnType<typeof useMessageFiles> {
  /** The name of the page in the log, if it isn't the folder's. */
  page?: string;
}

/** The attached files with their progress, and buttons for adding more. */
export function FilesField({ rows, hasRoom, page, ...picker }: FilesFieldProps) {
  const texts = useTexts('messageCenter');
  const report = useReport();
  const adding = (title: string, add: () => Promise<void>) => ({
    title,
    onPress: () => {
      report('ATTACH_A_FILE', page);
      void add();
    },
  });
  const sources = {
    takePhoto: adding(texts.takePhoto, picker.openCamera),
    choosePhoto: adding(texts.choosePhoto, picker.openGallery),
    chooseFile: adding(texts.chooseFile, picker.openFile),
  };
  return (
    <FileList
      title={texts.attachments}
      hint={texts.attachmentsHint}
      files={rows}
      sources={hasRoom ? sources : undefined}
    />
  );
}
