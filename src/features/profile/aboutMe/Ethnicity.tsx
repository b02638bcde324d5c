/*
 * Edits the ethnicity and, where the chosen option has sub-items, a country that belongs to it.
 * Both are kept as whole options rather than codes, because the request also needs the country's
 * type and the events need the labels. Editor gets a request only once everything that is needed
 * has been chosen.
 */
import { useState } from 'react';
import { DropDownButton } from '@/components/form/DropDownButton';
import { RadioButtons } from '@/components/form/RadioButtons';
import { myAccount } from '@/member/account';
import type { Option } from '@/member/account/answers';
import { useTexts } from '@/member/texts';
import { Editor } from './Editor';
import { useAnswerEvents } from './useAnswerEvents';

interface EthnicityProps {
  options: readonly Option[];
  onClose: (isSaved: boolean) => void;
}

/** One answer, to some of which members can add their family's country of origin. */
export function Ethnicity({ options, onClose }: EthnicityProps) {
  const texts = useTexts('myAccount');
  const { tell, count } = useAnswerEvents();
  const before = options.find(({ selected }) => selected);
  const [chosen, setChosen] = useState(before);
  const countryBefore = before?.subItems.find(({ selected }) => selected);
  const [country, setCountry] = useState(countryBefore);
  const [isChecked, setChecked] = useState(false);
  // Follows the current choice. If a person picks a country and then switches to an answer without
  // sub-items, the country stays in the state but is neither required, sent nor counted as a
  // change. Switching back brings it up again.
  const needsCountry = Boolean(chosen?.subItems.length);

  const request = () => {
    setChecked(true);
    // `setChecked` has already run, so the missing answer or the missing country is now marked in
    // the form.
    if (!chosen || (needsCountry && !country)) return undefined;
    count('ethnicity');
    count('ethnicity origin');
    if (country && needsCountry) tell('ETHNICITY_HISPANIC_OR_LATINO_COUNTRY_ORIGIN_', country.value);
    else tell('ETHNICITY_', chosen.label);
    const answer = { selectedCode: chosen.value, type: 'Ethnicity' };
    // One entry for the ethnicity, and a second one for the country if it applies. The country
    // carries its own type, which is how the two can be told apart in the list.
    return {
      request:
        country && needsCountry ? [answer, { selectedCode: country.code, type: country.type }] : [answer],
    };
  };
  return (
    <Editor
      creator={myAccount.actions.actionUpdateReldRequest}
      isChanged={chosen?.value !== before?.value || (needsCountry && country?.code !== countryBefore?.code)}
      request={request}
      onClose={onClose}
    >
      <RadioButtons
        options={options}
        selected={chosen?.value}
        onSelect={value => setChosen(options.find(option => option.value === value))}
        error={isChecked && !chosen ? texts.answerMissing : undefined}
        contentUnder={value =>
          value === chosen?.value && needsCountry ? (
            <DropDownButton
              title={texts.countryOfOrigin}
              placeholder={texts.selectOne}
              entries={chosen.subItems.map(item => ({ label: item.value, value: item.code, item }))}
              selected={country?.code}
              onSelect={({ item }) => setCountry(item)}
              error={isChecked && !country ? texts.countryMissing : undefined}
            />
          ) : null
        }
      />
    </Editor>
  );
}
