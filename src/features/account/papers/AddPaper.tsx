import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { FileList } from '@/components/files/FileList';
import { type PickedFile, useFilePicker } from '@/components/files/useFilePicker';
import { AppInput } from '@/components/form/AppInput';
import { DropDownButton } from '@/components/form/DropDownButton';
import { ErrorMessage } from '@/components/form/ErrorMessage';
import { SendingBar } from '@/components/form/SendingBar';
import { useForm } from '@/components/form/useForm';
import { useSending } from '@/components/form/useSending';
import { AppHeader } from '@/components/page/AppHeader';
import { Inert } from '@/components/page/Inert';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { myAccount } from '@/member/account';
import { useTexts } from '@/member/texts';
import { useTrackPress } from '@/member/useTrackPress';
import { fileToSend } from '@/native/files/fileToSend';
import { documentTypes } from '@/native/files/fileType';
import { NavigationService } from '@/navigation/NavigationService';
import { leaveScreen } from '@/navigation/unsent';
import { useModule } from '@/navigation/useModule';
import { KINDS, LARGEST, type PaperKind } from './paper';

const endingOf = (name: string) => name.slice(name.lastIndexOf('.') + 1).toLowerCase() || ' ';

/** Doesn't include the file, which isn't stored and has to be chosen again. */
const NOTHING = { kind: undefined as PaperKind | undefined, notes: '' };

interface AddPaperProps {
  /** There is no list to return to yet. */
  isFirst: boolean;
  /** Receives the name of the new document, if one was added. */
  onClose: (added?: string) => void;
}

/** A form for the kind of document, the file and a note. The file is sent as the member chose it. */
export function AddPaper({ isFirst, onClose }: AddPaperProps) {
  const texts = useTexts('myAccount');
  const { cancel } = useTexts('general');
  const { whole } = useModule();
  const trackPress = useTrackPress();
  const { values, errors, field, change, check } = useForm(NOTHING);
  const { kind, notes } = values;
  const [file, setFile] = useState<PickedFile>();
  const [isFileMissing, setFileMissing] = useState(false);
  const picker = useFilePicker({
    largest: LARGEST,
    photosTo: LARGEST,
    keepsFiles: true,
    documentTypes,
    held: file ? 1 : 0,
  });
  const words = { sent: texts.paperKept, refused: texts.paperNotKept, unknown: texts.paperMaybeKept };
  const { state, progress, send, findOut, isResting } = useSending(
    myAccount.actions.uploadLegalDocumentRequest,
    {
      isWritten: Boolean(kind || file || notes),
      isOnlyHere: Boolean(file),
      words,
      succeeded: () => onClose(file?.fileName),
    },
  );
  const tell = (subSubCapability: string) =>
    trackPress({ capability: 'MY_ACCOUNT', subCapability: 'LEGAL_PROFILE', subSubCapability });
  const tellFirst = useEffectEvent(() => tell('UPLOAD_DOCUMENT'));
  useEffect(() => tellFirst(), []);
  const pick = (open: () => Promise<PickedFile | undefined>) => async () => {
    tell('ATTACH_FILE');
    const picked = await open();
    if (picked) setFile(picked);
  };
  const attach = async () => {
    const isNamed = check([{ fails: () => !kind, message: texts.kindMissing, fields: ['kind'] }]);
    setFileMissing(!file);
    if (!isNamed || !kind || !file) return;
    const type = endingOf(file.fileName);
    await send({
      profile: await fileToSend(file),
      documentName: file.fileName || ' ',
      documentFamily: kind,
      notes: notes.trim() || 'notes',
      ...(file.isPhoto ? { filetype: type } : { docUpload: true, fileType: type }),
    });
  };
  // The list is part of the same page, so nothing else would ask before closing this form.
  const close = () => leaveScreen(whole, () => onClose());
  const leave = () => (isFirst ? NavigationService.goBack() : close());
  return (
    <>
      <AppHeader text={texts.legalSettingsMenuLabel} onBack={isFirst ? undefined : close} />
      <Screen
        bottom={
          <>
            <SendingBar
              title={texts.attachBtn}
              state={state}
              progress={progress}
              words={words}
              onPress={attach}
              onFindOut={findOut}
            />
            <AppButton kind="outlined" title={cancel} disabled={state === 'sending'} onPress={leave} />
          </>
        }
      >
        <AppText variant="title">{texts.uploadDoc}</AppText>
        <Inert isInert={isResting} style={styles.form}>
          <DropDownButton
            title={texts.selectCategory}
            placeholder={texts.selectOne}
            entries={KINDS.map(value => ({ value, label: texts.paperKinds[value] }))}
            selected={kind}
            onSelect={({ value }) => change({ kind: value })}
            error={errors.kind}
          />
          <FileList
            title={texts.paperFile}
            hint={texts.paperLimit}
            files={
              file
                ? [
                    {
                      key: file.fileName,
                      name: file.fileName,
                      note: file.readableSize,
                      onRemove: () => setFile(undefined),
                    },
                  ]
                : []
            }
            sources={
              file
                ? undefined
                : {
                    takePhoto: { title: texts.takePhoto, onPress: pick(picker.openCamera) },
                    choosePhoto: { title: texts.choosePhoto, onPress: pick(picker.openGallery) },
                    chooseFile: { title: texts.chooseFile, onPress: pick(picker.openFile) },
                  }
            }
          />
          {isFileMissing && !file ? <ErrorMessage>{texts.fileMissing}</ErrorMessage> : null}
          <AppInput label={texts.paperNotes} {...field('notes')} multiline />
        </Inert>
        <AppText variant="note">{texts.mailCopy}</AppText>
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({ form: { gap: 20 } });
