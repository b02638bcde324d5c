import { useId, useState } from 'react';
import { LinkRow } from '../buttons/LinkRow';
import { RowCard } from '../cards/Card';
import { showAlert } from '../feedback/showAlert';
import { Chips } from '../lists/filter/Chips';
import { type FilterSource, noChoices } from '../lists/filter/choices';
import { DocumentSearch } from '../lists/filter/DocumentSearch';
import { Filter } from '../lists/filter/Filter';
import { FilterButton } from '../lists/filter/FilterButton';
import { FilterPanel } from '../lists/filter/FilterPanel';
import { SearchBarComponent } from '../lists/filter/SearchBarComponent';
import { SuggestionGroup, Suggestions } from '../lists/filter/Suggestions';
import { useFilterChips } from '../lists/filter/useFilterChips';
import { HealthFilters } from './HealthFilters';

const optionsOf = (...labels: string[]) => labels.map(label => ({ value: label, label }));
const sections: FilterSource[] = [
  { key: 'members', title: 'Member', options: optionsOf('Ada', 'Ben') },
  {
    key: 'providers',
    title: 'Provider',
    options: optionsOf(
      'Harbor Family Practice',
      'Calvera Imaging Center',
      'Linden Pharmacy',
      'Dr. Ruth Okafor, Dermatology',
      'North Side Physical Therapy and Rehabilitation',
      'Lakeview Lab',
      'Dr. J. Ortiz',
      'Mercado Dental',
    ),
  },
  { key: 'years', title: 'Plan year', face: 'chips', options: optionsOf('2026', '2025', '2024') },
];
const sortChoices = [
  { value: 'service', label: 'Service Date' },
  { value: 'type', label: 'Type of Service' },
];

export function FilterWidgets() {
  const [open, setOpen] = useState<'filter' | 'panel'>();
  const [choices, setChoices] = useState({ ...noChoices, chosen: { members: ['Ada'] }, sort: 'service' });
  const [years, setYears] = useState(['2026']);
  const [words, setWords] = useState('');
  const [kind, setKind] = useState('All');
  const [wanted, setWanted] = useState('');
  const list = useId();
  const found = wanted
    ? ['MRI of the knee', 'MRI of the heart', 'X-ray'].filter(name => name.includes(wanted))
    : [];
  const close = () => setOpen(undefined);
  const apply = (next: typeof noChoices) => {
    setChoices({ sort: 'service', ...next } as typeof choices);
    close();
  };
  return (
    <>
      <SearchBarComponent value={words} onChangeText={setWords} onSearch={setWords} shortest={3} />
      <DocumentSearch
        value={words}
        onChangeText={setWords}
        onSearch={setWords}
        kinds={optionsOf('All', 'Bills', 'Letters')}
        kind={kind}
        onKind={setKind}
      />
      <SearchBarComponent
        placeholder="Benefit, such as X-ray"
        value={wanted}
        onChangeText={setWanted}
        onSearch={setWanted}
        list={list}
      />
      {found.length ? (
        <Suggestions id={list} count={found.length}>
          <SuggestionGroup title="Imaging">
            <RowCard>
              {found.map(benefit => (
                <LinkRow key={benefit} title={benefit} onPress={() => showAlert({ title: benefit })} />
              ))}
            </RowCard>
          </SuggestionGroup>
        </Suggestions>
      ) : null}
      <Chips items={useFilterChips(choices, sections)} onClose={({ rest }) => apply(rest)}>
        <FilterButton onPress={() => setOpen('filter')} />
        <FilterButton title="Older panel" onPress={() => setOpen('panel')} />
      </Chips>
      <HealthFilters />
      {open === 'filter' ? (
        <Filter
          sections={sections}
          sortChoices={sortChoices}
          dates={{ last: '2026-12-31' }}
          choices={choices}
          onApply={apply}
          onDismiss={close}
        />
      ) : null}
      {open === 'panel' ? (
        <FilterPanel
          inGroups
          sections={[
            {
              title: 'Plan year',
              face: 'chips',
              options: ['2026', '2025'].map(label => ({ label, isChosen: years.includes(label), count: 3 })),
              onPress: position => setYears(position ? ['2025'] : ['2026']),
            },
            {
              title: 'Kind of document',
              face: 'radios',
              options: ['All', 'Bills', 'Letters'].map(label => ({ label, isChosen: label === kind })),
              onPress: position => setKind(['All', 'Bills', 'Letters'][position] ?? kind),
            },
          ]}
          sort={{
            choices: sortChoices,
            selected: 'type',
            onSelect: () => {},
            direction: 'asc',
            onDirection: () => {},
          }}
          onApply={close}
          onClear={() => setYears([])}
          onDismiss={close}
        />
      ) : null}
    </>
  );
}
