import { DropDownButton } from '@/components/form/DropDownButton';
import { PersonField } from '@/components/form/person/PersonField';
import type { useForm } from '@/components/form/useForm';
import { Label } from '@/components/text/Label';
import { formatPhoneNumber } from '@/format/formatPhoneNumber';
import { useTexts } from '@/member/texts';
import type { Person } from './person';

/** The plan's limit for names. */
const LONGEST_NAME = 32;

interface PersonFieldsProps {
  form: Pick<ReturnType<typeof useForm<Person>>, 'values' | 'errors' | 'change' | 'field'>;
  /** The possible relationships between the member and this person, in the back end's words. */
  relations: readonly string[];
  onRelation?: (relation: string) => void;
  /** Contact details can't be changed once the person has been invited. */
  isInvited?: boolean;
}

/** The fields for a person's name, relationship and contact details. */
export function PersonFields({ form, relations, onRelation, isInvited = false }: PersonFieldsProps) {
  const texts = useTexts('careTeam');
  const { values, errors, change, field } = form;
  const names: Readonly<Record<string, string>> = texts.relations;
  // Adds the person's relationship if the list doesn't have it.
  const isOther = values.relationship && !relations.includes(values.relationship);
  const entries = (isOther ? [values.relationship, ...relations] : relations).map(value => ({
    value,
    label: names[value.toLowerCase()] ?? value,
  }));
  return (
    <>
      <PersonField kind="firstName" maxLength={LONGEST_NAME} autoComplete="off" {...field('firstName')} />
      <PersonField kind="lastName" maxLength={LONGEST_NAME} autoComplete="off" {...field('lastName')} />
      {isInvited ? (
        <>
          {values.email ? <Label title={texts.email} value={values.email} /> : null}
          {values.phoneNum ? (
            <Label title={texts.phone} value={formatPhoneNumber(values.phoneNum) ?? values.phoneNum} />
          ) : null}
        </>
      ) : (
        <>
          <PersonField kind="email" label={texts.email} autoComplete="off" {...field('email')} />
          <PersonField kind="phone" label={texts.phone} autoComplete="off" {...field('phoneNum')} />
        </>
      )}
      <DropDownButton
        title={texts.relationship}
        placeholder={texts.selectOne}
        entries={entries}
        selected={values.relationship || null}
        onSelect={({ value }) => {
          onRelation?.(value);
          change({ relationship: value });
        }}
        error={errors.relationship}
      />
    </>
  );
}
