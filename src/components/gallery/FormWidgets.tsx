/*
 * Draws the form controls as working samples on one page. The question and the password live in
 * useForm, and form.field hands each of the two inputs its props; the other controls keep their
 * values in separate useState hooks, which the Check button doesn't look at. Picked files take a
 * path of their own: a picker call returns a promise, attach waits for it, and FileList is drawn
 * again from the longer list.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { AppButton } from '../buttons/AppButton';
import { showAlert } from '../feedback/showAlert';
import { FileList } from '../files/FileList';
import { type PickedFile, useFilePicker } from '../files/useFilePicker';
import { AppInput } from '../form/AppInput';
import { CheckBox, CheckBoxes } from '../form/CheckBox';
import { DropDownButton } from '../form/DropDownButton';
import { RadioButtons } from '../form/RadioButtons';
import { SwitchRow } from '../form/SwitchRow';
import { useForm } from '../form/useForm';
import { AppText } from '../text/AppText';

/**
 * The state holds the value, not the label, so the initial 'full' must stay one of these values or
 * no option starts out selected.
 */
const amounts = [
  { value: 'full', label: 'All of it', note: '$412.50' },
  { value: 'other', label: 'Another amount' },
];
const topics = ['Medical', 'Dental', 'Vision'].map(label => ({ value: label, label }));
/**
 * These entries have no value of their own. The label identifies the choice, so two entries with
 * the same label couldn't be told apart.
 */
const uses = [{ label: 'Calls and texts' }, { label: 'Texts' }];

export function FormWidgets() {
  const form = useForm({ question: '', password: 'secret' });
  const [amount, setAmount] = useState('full');
  const [checked, setChecked] = useState(['Medical']);
  // Stays undefined until something is chosen, and that alone keeps the error below the drop-down
  // visible.
  const [use, setUse] = useState<string>();
  const [isOn, setOn] = useState(true);
  const [agreed, setAgreed] = useState(false);
  const [files, setFiles] = useState<PickedFile[]>([]);
  // The number held is passed again on every render, so it follows additions and removals: with
  // one file attached, the picker gets most 2 and held 1.
  const { openCamera, openGallery, openFile } = useFilePicker({ most: 2, held: files.length });
  // Takes the promise of a picker that was already started by the press. If it resolves to
  // undefined, the list stays as it was.
  const attach = async (picking: Promise<PickedFile | undefined>) => {
    const file = await picking;
    if (file) setFiles([...files, file]);
  };
  // A rule reports its message when fails returns true. An empty question is falsy and fails,
  // while a single space passes, because nothing is trimmed here.
  const check = () =>
    form.check([
      { fails: ({ question }) => !question, message: 'Write your question.', fields: ['question'] },
    ]);
  return (
    <>
      <AppInput label="Your question" hint="We answer within a day." {...form.field('question')} />
      <AppInput
        label="Password"
        secureTextEntry
        autoComplete="current-password"
        {...form.field('password')}
      />
      <DropDownButton
        title="Use it for"
        entries={uses}
        placeholder="Choose one"
        selected={use}
        onSelect={({ label }) => setUse(label)}
        error={use ? undefined : 'Choose what we may use it for.'}
      />
      <RadioButtons
        title="How much do you want to pay?"
        options={amounts}
        selected={amount}
        onSelect={setAmount}
      />
      <View>
        <CheckBoxes options={topics} most={2} checked={checked} onChange={setChecked} />
      </View>
      <CheckBox isChecked={agreed} onChange={setAgreed} error={agreed ? undefined : 'Tick the box to go on.'}>
        Text me reminders about my care. Message rates may apply.
      </CheckBox>
      <AppText variant="smallBold" onPress={() => showAlert({ title: 'Terms' })}>
        Read the terms
      </AppText>
      <SwitchRow title="Notificaciones" note="Claims, messages, bills" isOn={isOn} onChange={setOn} />
      <FileList
        title="Photos and documents"
        hint="Up to two."
        files={files.map(file => ({
          key: file.filePath,
          name: file.fileName,
          note: file.readableSize,
          // Compares the objects themselves, not names or paths, so the filter keeps another file
          // that merely has the same name.
          onRemove: () => setFiles(files.filter(other => other !== file)),
        }))}
        sources={{
          takePhoto: { title: 'Take a photo', onPress: () => attach(openCamera()) },
          choosePhoto: { title: 'Choose a photo', onPress: () => attach(openGallery()) },
          chooseFile: { title: 'Choose a document', onPress: () => attach(openFile()) },
        }}
      />
      <AppButton title="Check" kind="outlined" onPress={check} />
    </>
  );
}
