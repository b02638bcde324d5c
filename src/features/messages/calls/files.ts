import type { AttachedFile, FileQuestion } from '@/services/member/messages';
import type { Upload } from './composeCalls';

type About = Omit<AttachedFile, 'content'>;

/** The details of files that were sent or loaded, without their content. */
export const aboutFiles = {
  addAttachmentRequest: null as { fileName: string; fileType: string } | null,
  getFileSuccess: null as About | null,
  getFileMetadataSuccess: null as About | null,
  getAttachmentSuccess: null as About | null,
  getMetadataSuccess: null as About | null,
};

const about = (key: keyof typeof aboutFiles) => (file: AttachedFile | null) => ({
  [key]: file && { contentInfo: file.contentInfo },
});
const forget = (key: keyof typeof aboutFiles) => (_question: FileQuestion) => ({ [key]: null });

export const fileSetters = {
  actionAddAttachmentRequest: (upload: Upload) => ({
    addAttachmentRequest:
      'profile' in upload ? null : { fileName: upload.fileName, fileType: upload.fileType },
  }),
  actionGetFileRequest: forget('getFileSuccess'),
  actionGetFileSuccess: about('getFileSuccess'),
  actionGetFileMetadataRequest: forget('getFileMetadataSuccess'),
  actionGetFileMetadataSuccess: about('getFileMetadataSuccess'),
  actionGetAttachmentRequest: forget('getAttachmentSuccess'),
  actionGetAttachmentSuccess: about('getAttachmentSuccess'),
  actionGetMetaDataRequest: forget('getMetadataSuccess'),
  actionGetMetadataSuccess: about('getMetadataSuccess'),
};
