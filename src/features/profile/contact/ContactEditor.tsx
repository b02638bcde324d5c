import { AppButton } from '@/components/buttons/AppButton';
import { PersonField } from '@/components/form/person/PersonField';
import { usePersonChecks } from '@/components/form/person/usePersonChecks';
import { useForm } from '@/components/form/useForm';
import { useTexts } from '@/member/texts';
import { type ContactKind, contactKinds } from './kinds';
import type { ContactChange } from './useContactChange';

const LABELS = { email: 'newEmail', mobile: 'newMobile', home: 'newHome' } as const;

/** The field for a new address or number. */
export function ContactEditor({ kind, contact }: { kind: ContactKind; contact: ContactChange }) {
  const texts = useTexts('myAccount');
  const { cancel } = useTexts('general');
  const { field, channel } = contactKinds[kind];
  const form = useForm({ value: '' });
  const checks = usePersonChecks<{ value: string }>({ value: field });
  const { onChangeText, ...input } = form.field('value');
  const { isResting, state } = contact.sending;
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
      />
      {state === 'unknown' ? null : (
        <>
          <AppButton
            title={channel ? texts.saveAndSendCode : texts.saveNumber}
            busy={state === 'sending'}
            onPress={() => {
              if (form.check(checks)) contact.save();
            }}
          />
          <AppButton kind="outlined" title={cancel} disabled={isResting} onPress={contact.cancel} />
        </>
      )}
    </>
  );
}
