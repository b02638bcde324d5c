/*
 * Lets a member add and remove files in a working list, and hands that list to the message on
 * confirmation. The list, the pickers and the apply step come from useAttachmentsList, while this
 * page lays them out and reports presses. Finishing runs apply before goBack; the header's back
 * button runs goBack alone, which leaves the message's files as they were.
 */
import { AppButton } from '@/components/buttons/AppButton';
import { FileList } from '@/components/files/FileList';
import { useUnsent } from '@/components/form/useUnsent';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { useAttachmentsList } from './compose/useAttachmentsList';
import { useFileRows } from './compose/useFileRows';
import { sendMailEvent } from './sendMailEvent';

/** Chooses the files for a message. They are only attached when the member confirms. Going back changes nothing. */
export default function AttachmentView() {
  const texts = useTexts('messageCenter');
  const { pop } = useModule();
  const { files, hasChanged, rows, hasRoom, isUploading, remove, apply, ...picker } = useAttachmentsList();
  // Removing one of these rows changes the working list, not the files already attached to the
  // message.
  const arrived = useFileRows(files, remove);
  const adding = (title: string, add: () => Promise<void>) => ({
    title,
    onPress: () => {
      sendMailEvent('Attach', ' navigate to attach file');
      void add();
    },
  });
  const sources = {
    takePhoto: adding(texts.takePhoto, picker.openCamera),
    choosePhoto: adding(texts.attachPhoto, picker.openGallery),
    chooseFile: adding(texts.attachFile, picker.openFile),
  };
  // Leaving for another page would discard the whole message, not just its files.
  const mayLeave = useUnsent('written', { isOnlyHere: hasChanged });
  // mayLeave comes before pop, so that the guard set up above doesn't hold up this step back.
  const goBack = () => {
    mayLeave();
    pop();
  };
  const finish = () => {
    apply();
    goBack();
  };
  // The button also shows for an empty list that has changed. Removing the one attached file gives
  // length 0 with hasChanged true, and that removal still has to be confirmed.
  return (
    <>
      <AppHeader text={texts.attachment} hideMenu onBack={goBack} />
      <Screen
        bottom={
          files.length || hasChanged ? (
            <AppButton title={texts.apply} onPress={finish} busy={isUploading} />
          ) : null
        }
      >
        <FileList
          title={texts.addedFiles}
          hint={texts.mediaType}
          files={[...arrived, ...rows]}
          sources={hasRoom ? sources : undefined}
        />
      </Screen>
    </>
  );
}
