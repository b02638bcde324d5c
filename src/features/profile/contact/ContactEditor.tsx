import { AppButton } from '@/components/buttons/AppButton';
import { PersonField } from '@/components/form/person/PersonField';
import { usePersonChecks } from '@/components/form/person/usePersonChecks';
import { useForm } from '@/components/form/useForm';
import { useTexts } from '@/member/texts';
import { useFormButtons } from '../useFormButtons';
import { type ContactKind, contactKinds } from './kinds';
import type { ContactChange } from './useContactChange';

const LABELS = { email: 'newEmail', mobile: 'newMobile', home: 'newHome' } as const;

interface ContactEditorProps {
  kind: ContactKind;
  contact: ContactChange;
  asksTwice?: boolean;
}

/** The field for a new email address or phone number. */
export function ContactEditor({ kind, contact, asksTwice = false }: ContactEditorProps) {
  const texts = useTexts('myAccount');
  const { cancel } = useTexts('general');
  const { field, channel, isSame } = contactKinds[kind];
  const form = useForm({ value: '', again: '' }, [], { part: kind });
  const checks = usePersonChecks<typeof form.values>({ value: field });
  const alike: typeof checks = [
    { fields: ['again'], message: texts.notAlike, fails: ({ value, again }) => !isSame(value, again) },
  ];
  const { onChangeText, ...input } = form.field('value');
  const { isResting, state } = contact.sending;
  const buttons = useFormButtons();
  const save = () => contact.save(form.values.value, form.check(asksTwice ? [...checks, ...alike] : checks));
  return (
    <>
      <PersonField
        kind={field}
        {...input}
        onChangeText={value => {
          onChangeText(value);
          contact.change(value);
        }}
        label={texts[LABELS[kind]]}
        editable={!isResting}
        autoFocus
        onSubmitEditing={asksTwice ? undefined : save}
      />
      {asksTwice ? (
        <PersonField
          kind={field}
          {...form.field('again')}
          label={texts.writeAgain}
          editable={!isResting}
          onSubmitEditing={save}
        />
      ) : null}
      {state === 'unknown' ? null : (
        <>
          <AppButton
            {...buttons.save}
            title={channel ? texts.saveAndSendCode : texts.saveNumber}
            busy={state === 'sending'}
            onPress={save}
          />
          <AppButton {...buttons.cancel} title={cancel} disabled={isResting} onPress={contact.cancel} />
        </>
      )}
    </>
  );
}
