/*
 * Draws the filters for a list of providers and decides when typed text reaches the store. Names
 * and the phone number stay in a local form until `close` stores those that have changed. Applying
 * and dismissing both end there, but applying first stops at a wrong phone number. Clearing resets
 * the store and leaves without storing the form.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { shallowEqual, useSelector, useStore } from 'react-redux';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { AppInput } from '@/components/form/AppInput';
import { DropDownButton } from '@/components/form/DropDownButton';
import { PersonField } from '@/components/form/person/PersonField';
import { useForm } from '@/components/form/useForm';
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
import { getTypedNames, isNoPhone, TYPED, type TypedName, typedIn } from './typedFilters';
import { useListFilters } from './useListFilters';
import { usePersonFilter } from './usePersonFilter';
import { useSorting } from './useSorting';

/**
 * The option of the 'patients' filter for doctors who take new patients.
 */
const NEW_PATIENTS = 'OP';

/** The filters that members use most. */
const isAskedFirst = (key: string) => ['patients', 'languages', 'gender', 'distance'].includes(key);

interface AdvanceSearchPageProps {
  /** The member's choices apply, however they leave the page. */
  onClose: () => void;
  /** The list is for choosing a primary care physician, so the kind of provider and the person are fixed. */
  isForPcp?: boolean;
}

/** Filters and sorts a list of providers. Choices apply immediately, and typed text when the page closes. */
export function AdvanceSearchPage({ onClose, isForPcp = false }: AdvanceSearchPageProps) {
  const store = useStore<object>();
  const texts = useTexts('providerSearch');
  const {
    values: typed,
    field,
    check,
  } = useForm(typedIn(myCareTeam.read(store.getState())), [], {
    unkept: 'the search keeps what was applied',
  });
  const lists = useListFilters({ areNeeded: true });
  const sorting = useSorting();
  const person = usePersonFilter();
  const isAway = useSelector(isOutOfState);
  /** For one part of a treatment, the kind of provider and the specialty are fixed. */
  const isForPart = useSelector((root: object) => Boolean(myCareTeam.read(root).searchedFor?.service));
  // A new array with the same names counts as unchanged, so it causes no extra render.
  const names = useSelector(getTypedNames, shallowEqual);
  // Decided once, when the page opens: the panel starts open if a filter inside it is in use, and
  // later choices don't change this.
  const [startsWithMore] = useState(
    () =>
      names.some(name => typed[name]) || lists.some(({ key, selected }) => !isAskedFirst(key) && selected),
  );

  useEffect(() => sendScreenView('Advance Search Screen'), []);

  // False for other lists, and undefined if there is no such filter. Either way nothing is
  // preselected.
  const patients = isForPcp && lists.find(({ key }) => key === 'patients');
  // An effect event reads the latest options and selection without making the effect depend on
  // them. Otherwise, a member who picks "any" would get the preselection back at once.
  const preferOpenDoors = useEffectEvent(() => {
    if (!patients) return;
    const isOffered = patients.options.some(({ value }) => value === NEW_PATIENTS);
    // A selection that already exists is kept.
    if (isOffered && !patients.selected) patients.choose(NEW_PATIENTS);
  });
  // A boolean stays equal between renders even if the list is rebuilt. The effect thus runs when
  // the filter first appears, which can be after the page has opened, and not at each choice.
  const knowsPatients = Boolean(patients);
  useEffect(() => {
    // Members can't choose a doctor who takes no new patients.
    if (knowsPatients) preferOpenDoors();
  }, [knowsPatients]);

  /** An incomplete phone number would find nobody, so it is ignored. */
  const close = () => {
    // The texts in the store now, for finding those that the member has changed.
    const held = typedIn(myCareTeam.read(store.getState()));
    const isWritten = (name: TypedName) => name !== 'officePhoneNumber' || !isNoPhone(typed[name]);
    // Unchanged text is skipped, so closing the page without typing sends no event and leaves the
    // search as it is.
    for (const name of names.filter(other => isWritten(other) && typed[other].trim() !== held[other])) {
      sendEvent('find care scenario', 'advance search', 'user successfully updated doctor name');
      // Text that is empty or consists of spaces is stored as null, which is how a member removes
      // a typed filter.
      store.dispatch(TYPED[name].store(typed[name].trim() || null));
    }
    onClose();
  };
  // Only this button insists on a proper phone number. Dismissing the page goes straight to
  // `close`, which drops a wrong one silently.
  const apply = () => {
    const hasWrongPhone = ({ officePhoneNumber }: typeof typed) => isNoPhone(officePhoneNumber);
    const rule = {
      fails: hasWrongPhone,
      message: texts.officePhoneWrong,
      fields: ['officePhoneNumber' as const],
    };
    if (check([rule])) close();
  };
  // Calls `onClose` and not `close`, which would put the typed text back into the store right
  // after it was cleared.
  const clear = () => {
    store.dispatch(myCareTeam.actions.clearFilters());
    if (!isForPcp) person?.chooseSelf();
    onClose();
  };
  // The empty value stands for no filter: `draw` shows a missing selection as '' and passes '' on
  // to `choose` as null.
  const any = { label: texts.anyChoice, value: '' };
  // A list that needs a value gets no "any" entry, so it can be changed but not emptied.
  const draw = ({ key, title, options, selected, isNeeded, isFixed, choose }: (typeof lists)[number]) => (
    <DropDownButton
      key={key}
      title={title}
      entries={isNeeded ? options : [any, ...options]}
      selected={selected ?? ''}
      disabled={isFixed}
      onSelect={({ value }) => choose(value || null)}
    />
  );
  // The filters that are asked first stay in view, and the others go into the panel. Dismissing
  // runs `close`, so typed text isn't lost on that way out either.
  return (
    <FilterPanel title={texts.filterSort} sections={[]} onApply={apply} onClear={clear} onDismiss={close}>
      <PlaceFilter />
      <DropDownButton
        title={texts.sortBy}
        entries={SORT_NAMES.map(value => ({ value, label: texts[value] }))}
        selected={sorting.sort}
        disabled={sorting.isFixed}
        onSelect={({ value }) => sorting.choose(value)}
      />
      {isForPcp ? null : <PersonFilter />}
      {lists.filter(({ key }) => isAskedFirst(key)).map(draw)}
      <CollapsiblePanel title={texts.filterBy} startsOpen={startsWithMore}>
        {isForPcp || isForPart ? null : <KindFilters />}
        {lists.filter(({ key }) => !isAskedFirst(key)).map(draw)}
        {isAway ? null : <SwitchFilters />}
        {names.map(name =>
          name === 'officePhoneNumber' ? (
            <PersonField key={name} kind="phone" label={texts[name]} autoComplete="off" {...field(name)} />
          ) : (
            <AppInput key={name} label={texts[name]} autoCorrect={false} {...field(name)} />
          ),
        )}
      </CollapsiblePanel>
    </FilterPanel>
  );
}
