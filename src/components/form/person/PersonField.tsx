import { useState } from 'react';
import { formatDate } from '@/format/formatDate';
import { stateNames } from '@/format/states';
import { useLanguage } from '@/member/useLanguage';
import { AppInput, type AppInputProps } from '../AppInput';
import { DropDownButton } from '../DropDownButton';
import { type PersonKind, personKinds } from './kinds';
import { usePersonWords } from './usePersonWords';

const states = Object.entries(stateNames).map(([value, label]) => ({ value, label }));

export interface PersonFieldProps extends Partial<AppInputProps> {
  kind: PersonKind;
  value: string;
  onChangeText: (value: string) => void;
}

/**
 * A field for personal data: `<PersonField kind="phone" {...form.field('mobile')} />`. It accepts what people
 * type and phones fill in, and gives the form the plan's format: "2025550143", "03/05/1980", "CA". For
 * somebody else's data, use `autoComplete="off"`, so that the member's own isn't filled in.
 */
export function PersonField({ kind, value, onChangeText, onBlur, ...more }: PersonFieldProps) {
  const words = usePersonWords();
  const language = useLanguage();
  const { read, write, input } = personKinds[kind];
  const [typed, setTyped] = useState<string>();
  const tidy = (text: string) => read(text) ?? text;

  // While somebody is typing, their text isn't reformatted.
  const isOwn = typed !== undefined && tidy(typed) === value;
  const shown = isOwn ? typed : (write?.(tidy(value)) ?? value);
  const hints: Partial<Record<PersonKind, string>> = words.hints;
  const isWholeDate = kind === 'birthday' && read(value) === value && /\d{4}/.test(shown);
  const saidBack = isWholeDate ? formatDate(value, 'long', { language }) : null;
  return (
    <AppInput
      label={words.labels[kind]}
      hint={saidBack ?? hints[kind]}
      {...input}
      {...more}
      {...(more.autoComplete === 'off' && { textContentType: 'none' })}
      value={shown}
      onChangeText={text => {
        setTyped(text);
        onChangeText(tidy(text));
      }}
      onBlur={event => {
        setTyped(undefined);
        onBlur?.(event);
      }}
      end={
        kind === 'state' ? (
          <DropDownButton
            face="inset"
            title={words.labels.state}
            label={words.chooseState}
            entries={states}
            onSelect={state => onChangeText(state.value)}
          />
        ) : (
          more.end
        )
      }
    />
  );
}
