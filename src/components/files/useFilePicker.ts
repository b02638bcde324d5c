import { readableSize } from '@/format/readableSize';
import { useTexts } from '@/member/texts';
import {
  type ChosenFile,
  type FileSource,
  NoCameraError,
  pickFile,
  type Shrinking,
} from '@/native/files/pickFile';
import { readItem, storeItem } from '@/native/storage/userDefaults';
import { settingsButton } from '../feedback/settingsButton';
import { showAlert } from '../feedback/showAlert';
import { type FileRules, limitFor, type Refusal, refusalOf } from './fileRules';
import { useFileWords } from './useFileWords';

export interface PickedFile {
  fileName: string;
  /** Such as "image/jpeg". */
  type: string;
  /** In bytes. */
  filesize: number;
  readableSize: string;
  /** As base64, without a prefix. */
  content: string;
  /** True also if it was chosen as a document. */
  isPhoto: boolean;
  /** Where the device stores it, so that it can be shown. */
  filePath: string;
}

/**
 * `const { openCamera, openGallery, openFile } = useFilePicker({ most: 3, held: files.length })`: each
 * resolves to a file that the rules allow, or to undefined after telling the member why not.
 */
export function useFilePicker({ photosTo, keepsFiles, ...rules }: FileRules & Shrinking = {}) {
  const words = useFileWords();
  const { openSettings, cancel } = useTexts('general');
  const reasonFor: Record<Refusal, (file?: ChosenFile) => string> = {
    type: () => words.fileOfWrongType,
    size: file => words.fileTooLarge(Math.round(limitFor(file ?? { isPhoto: false }, rules) / 1e5) / 10),
    number: () => words.tooManyFiles(rules.most ?? 0),
    unreadable: () => words.unreadableFile,
  };
  const refuse = (reason: Refusal, file?: ChosenFile) => {
    showAlert({ title: words.fileRefused, message: reasonFor[reason](file) });
    return undefined;
  };
  // Members who have just refused the system's request aren't asked again right away.
  const remindOfAccess = async (source: 'camera' | 'gallery') => {
    const key = `@${source}_key`;
    if ((await readItem(key)) !== 'true') return storeItem('true', key);
    showAlert({
      title: words.noAccess,
      message: words.noAccessTo[source],
      buttons: [...settingsButton(openSettings), { title: cancel, cancels: true }],
      dismissable: false,
    });
  };

  const choose = async (source: FileSource) => {
    try {
      return await pickFile(source, { photosTo, keepsFiles });
    } catch (fault) {
      if (source === 'files') return refuse('unreadable');
      if (fault instanceof NoCameraError) showAlert({ title: words.noCamera });
      else await remindOfAccess(source).catch(() => {});
      return undefined;
    }
  };
  const pick = async (source: FileSource): Promise<PickedFile | undefined> => {
    const file = await choose(source);
    if (!file) return undefined;
    const refusal = refusalOf(file, source, rules);
    if (refusal) return refuse(refusal, file);
    const content = await file.read().catch(() => '');
    if (!content) return refuse('unreadable');
    return {
      fileName: file.name,
      type: file.type,
      filesize: file.size,
      readableSize: readableSize(file.size),
      content,
      isPhoto: file.isPhoto,
      filePath: file.address,
    };
  };
  return {
    openCamera: () => pick('camera'),
    openGallery: () => pick('gallery'),
    openFile: () => pick('files'),
  };
}
