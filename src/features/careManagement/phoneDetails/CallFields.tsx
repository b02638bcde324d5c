import { useSelector } from 'react-redux';
import { AppInput } from '@/components/form/AppInput';
import { PersonField } from '@/components/form/person/PersonField';
import { RadioButtons } from '@/components/form/RadioButtons';
import { formatPhoneNumber } from '@/format/formatPhoneNumber';
import { getOrvStatus } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import { useNurseEvent } from '../nurseEvents';
import { NEEDS, needs } from './needs';
import { type CallForm, OTHER } from './useCallForm';

const KINDS = { HOM: 'homeNumber', MOB: 'mobileNumber', WRK: 'workNumber' } as const;

/**
 * Asks which number to call and, for Medicare members, what the call is about, because their nurses need to know
 * beforehand.
 */
export function CallFields({ form }: { form: CallForm }) {
  const texts = useTexts('careManagement');
  const tell = useNurseEvent();
  const isMedicare = useSelector(getOrvStatus);
  const { values, errors, field, change, onFile } = form;
  const options = [
    ...onFile.map(({ number, kind }) => ({
      value: number,
      label: formatPhoneNumber(number) ?? number,
      note: texts[KINDS[kind]],
    })),
    { value: OTHER, label: texts.schedulerEnterPhoneM },
  ];
  return (
    <>
      <RadioButtons
        options={options}
        selected={values.choice}
        onSelect={choice => change({ choice })}
        contentUnder={value =>
          value === OTHER && values.choice === OTHER ? (
            <PersonField
              kind="phone"
              label={texts.enterNumber}
              {...field('typed')}
              onChangeText={typed => {
                sendEvent('scheduleDetails', 'User is adding a phone number');
                change({ typed });
              }}
            />
          ) : null
        }
      />
      {isMedicare ? (
        <RadioButtons
          title={texts.whatAbout}
          options={needs.map(value => ({ value, label: texts[value], note: texts[`${value}Note`] }))}
          selected={values.need}
          error={errors.need}
          onSelect={need => {
            tell(NEEDS[need]);
            change({ need });
          }}
        />
      ) : null}
      <AppInput
        label={texts.notes}
        hint={form.isUntold ? texts.notesAgain : undefined}
        {...field('notes')}
        maxLength={500}
        multiline
        isShort
      />
    </>
  );
}
