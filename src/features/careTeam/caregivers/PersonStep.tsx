import { AppButton } from '@/components/buttons/AppButton';
import { DropDownButton } from '@/components/form/DropDownButton';
import type { useForm } from '@/components/form/useForm';
import { useTexts } from '@/member/texts';
import { PersonFields } from '../share/PersonFields';
import { type Caregiver, RELATIONS } from './useCaregiverChecks';

interface PersonStepProps {
  form: ReturnType<typeof useForm<Caregiver>>;
  /** The person has already been invited. */
  isInvited: boolean;
  /** Omitted if the signed-in person has no right to do this. */
  onRemove?: () => void;
}

/** The form for the caregiver's personal details. */
export function PersonStep({ form, isInvited, onRemove }: PersonStepProps) {
  const texts = useTexts('myAccount');
  const { selectOne } = useTexts('careTeam');
  const { values, errors, change } = form;
  return (
    <>
      <PersonFields form={form} relations={RELATIONS} isInvited={isInvited} />
      {isInvited ? null : (
        <DropDownButton
          title={texts.preferredLanguage}
          placeholder={selectOne}
          entries={Object.entries(texts.languages).map(([value, label]) => ({ value, label }))}
          selected={values.emailLanguage || null}
          onSelect={({ value }) => change({ emailLanguage: value })}
          error={errors.emailLanguage}
        />
      )}
      {onRemove ? <AppButton kind="link" title={texts.delete} onPress={onRemove} /> : null}
    </>
  );
}
