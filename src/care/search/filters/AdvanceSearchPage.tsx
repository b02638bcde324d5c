import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { AppInput } from '@/components/form/AppInput';
import { DropDownButton } from '@/components/form/DropDownButton';
import { FilterPanel } from '@/components/lists/filter/FilterPanel';
import { useTexts } from '@/member/texts';
import { sendEvent, sendScreenView } from '@/services/analytics';
import { isOutOfState } from '../../selectors';
import { myCareTeam } from '../../state';
import { KindFilters } from './KindFilters';
import { PersonFilter } from './PersonFilter';
import { PlaceFilter } from './PlaceFilter';
import { SwitchFilters } from './SwitchFilters';
import { SORT_NAMES } from './sorts';
import { TYPED, TYPED_NAMES, type TypedName, typedIn } from './typedFilters';
import { useListFilters } from './useListFilters';
import { useSorting } from './useSorting';

const { actions } = myCareTeam;

const NEW_PATIENTS = 'OP';

interface AdvanceSearchPageProps {
  /** However the member leaves, their choices are in force. */
  onClose: () => void;
  /** Given where kind of provider and person are settled: takes off everything else. */
  onRestart?: () => void;
}

/** Narrows and sorts a list of providers. Each choice counts at once; what is written counts when the page closes. */
export function AdvanceSearchPage({ onClose, onRestart }: AdvanceSearchPageProps) {
  const store = useStore<object>();
  const texts = useTexts('providerSearch');
  const [typed, setTyped] = useState(() => typedIn(myCareTeam.read(store.getState())));
  const lists = useListFilters({ areNeeded: true });
  const sorting = useSorting();
  const isAway = useSelector(isOutOfState);

  useEffect(() => sendScreenView('Advance Search Screen'), []);

  const patients = onRestart && lists.find(({ key }) => key === 'patients');
  const preferOpenDoors = useEffectEvent(() => {
    const isOffered = patients?.options.some(({ value }) => value === NEW_PATIENTS);
    if (isOffered && !patients?.selected) patients?.choose(NEW_PATIENTS);
  });
  const knowsPatients = patients !== undefined;
  useEffect(() => {
    // Nobody can choose a doctor who takes no new patients.
    if (knowsPatients) preferOpenDoors();
  }, [knowsPatients]);

  const write = (name: TypedName, text: string) => setTyped({ ...typed, [name]: text });
  const close = () => {
    const held = typedIn(myCareTeam.read(store.getState()));
    for (const name of TYPED_NAMES.filter(other => typed[other].trim() !== held[other])) {
      sendEvent('find care scenario', 'advance search', 'user successfully updated doctor name');
      store.dispatch(TYPED[name].store(typed[name].trim() || null));
    }
    onClose();
  };
  const clear = () => {
    if (onRestart) {
      onRestart();
      return onClose();
    }
    for (const action of [
      actions.changeLevel1Filter(false),
      actions.clearAdvanceSearchFilters(),
      actions.clearCategoryCodeFilter(),
      actions.actionChangeSelectedProviderType(null),
      actions.clearSearchChoices(),
    ])
      store.dispatch(action);
    onClose();
  };
  const any = { label: texts.anyChoice, value: '' };
  return (
    <FilterPanel title={texts.filterSort} sections={[]} onApply={close} onClear={clear} onDismiss={close}>
      <PlaceFilter />
      <DropDownButton
        title={texts.sortBy}
        entries={SORT_NAMES.map(value => ({ value, label: texts[value] }))}
        selected={sorting.sort}
        onSelect={({ value }) => sorting.choose(value)}
      />
      {onRestart ? null : <PersonFilter />}
      <CollapsiblePanel title={texts.filterBy} iconType="plus" startsOpen>
        {onRestart ? null : <KindFilters />}
        {isAway ? null : (
          <>
            {lists.map(({ key, title, options, selected, isNeeded, choose: select }) => (
              <DropDownButton
                key={key}
                title={title}
                entries={isNeeded ? options : [any, ...options]}
                selected={selected ?? ''}
                onSelect={({ value }) => select(value || null)}
              />
            ))}
            <SwitchFilters />
            {TYPED_NAMES.map(name => (
              <AppInput
                key={name}
                label={texts[name]}
                value={typed[name]}
                onChangeText={text => write(name, text)}
                autoCorrect={false}
              />
            ))}
          </>
        )}
      </CollapsiblePanel>
    </FilterPanel>
  );
}
