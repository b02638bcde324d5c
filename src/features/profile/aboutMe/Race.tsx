import { useState } from 'react';
import { View } from 'react-native';
import { CheckBox } from '@/components/form/CheckBox';
import { DropDownButton } from '@/components/form/DropDownButton';
import { ErrorMessage } from '@/components/form/ErrorMessage';
import { myAccount } from '@/member/account';
import type { Option } from '@/member/account/answers';
import { useTexts } from '@/member/texts';
import { Editor } from './Editor';
import { toggleRace } from './raceChoice';
import { useAnswerEvents } from './useAnswerEvents';

interface RaceProps {
  options: readonly Option[];
  onClose: (isSaved: boolean) => void;
}

type Country = Option['subItems'][number];

const countriesOf = (options: readonly Option[]): Readonly<Record<string, Country | undefined>> =>
  Object.fromEntries(
    options.map(({ value, subItems }) => [value, subItems.find(({ selected }) => selected)]),
  );

/** Unlike other answers, these keep their signs in the plan's log. */
const raceEvent = (name: string) => `RACE_${name.replaceAll(' ', '_').toUpperCase()}`;

/** One or two races. Members can add their family's country of origin to each. */
export function Race({ options, onClose }: RaceProps) {
  const texts = useTexts('myAccount');
  const { tell, count } = useAnswerEvents();
  const before = options.filter(({ selected }) => selected);
  const [checked, setChecked] = useState<readonly Option[]>(before);
  const [countries, setCountries] = useState(() => countriesOf(options));
  const codesOf = (races: readonly Option[], origins: typeof countries) =>
    races
      .map(({ value }) => `${value} ${origins[value]?.code}`)
      .sort()
      .join();
  const [problem, setProblem] = useState<string>();

  const press = (option: Option) => {
    const next = toggleRace(checked, option);
    if (next === 'two') return setProblem(texts.onlyTwoRaces);
    if (next === 'declined') return setProblem(texts.declinedAlready);
    setProblem(undefined);
    setChecked(next);
    // Removing a race also removes its country of origin.
    setCountries(others => Object.fromEntries(next.map(({ value }) => [value, others[value]])));
  };
  const request = () => {
    if (!checked.length) {
      setProblem(texts.answerMissing);
      return undefined;
    }
    count('race');
    const chosen = checked.flatMap(({ value }) => countries[value] ?? []);
    for (const { value } of chosen) {
      tell(raceEvent(value));
      count('race origin');
    }
    for (const { label } of checked) tell(raceEvent(label));
    tell('EDIT_RACE_SAVE');
    return {
      request: [
        ...checked.map(({ value }) => ({ selectedCode: value, type: 'Race' })),
        ...chosen.map(({ code, type }) => ({ selectedCode: code, type })),
      ],
    };
  };
  return (
    <Editor
      creator={myAccount.actions.actionUpdateReldRequest}
      isChanged={codesOf(checked, countries) !== codesOf(before, countriesOf(options))}
      request={request}
      onClose={onClose}
    >
      {options.map(option => {
        const isChecked = checked.some(({ value }) => value === option.value);
        return (
          <View key={option.value}>
            <CheckBox isChecked={isChecked} onChange={() => press(option)}>
              {option.label}
            </CheckBox>
            {isChecked && option.subItems.length ? (
              <DropDownButton
                title={texts.countryOfOrigin}
                placeholder={texts.selectOne}
                entries={option.subItems.map(item => ({ label: item.value, value: item.code, item }))}
                selected={countries[option.value]?.code}
                onSelect={({ item }) => setCountries(others => ({ ...others, [option.value]: item }))}
              />
            ) : null}
          </View>
        );
      })}
      <ErrorMessage>{problem}</ErrorMessage>
    </Editor>
  );
}
