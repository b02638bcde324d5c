/*
 * Keeps the searched member in the store in step with the list of people, and lets the member pick
 * another one. The effect also runs for a single person, although nothing is drawn then.
 */
import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { DropDownButton } from '@/components/form/DropDownButton';
import { useTexts } from '@/member/texts';
import { getRelationships, getSearchedMember } from './selectors';
import { myCareTeam } from './state';

/** Chooses which family member needs the care. Only for plans with several people. */
export function WhoNeedsCare({ onChoose }: { onChoose: () => void }) {
  const { estimateFor } = useTexts('providerSearch');
  const dispatch = useDispatch();
  const people = useSelector(getRelationships);
  const person = useSelector(getSearchedMember);
  const choose = (position: number) => {
    const chosen = people[position];
    if (chosen) dispatch(myCareTeam.actions.actionChangeMemberNameValue(chosen));
  };
  // As an effect event it sees the latest person without being a dependency, so only a new list
  // triggers it. A person who is still listed stays chosen.
  const begin = useEffectEvent(() => {
    if (!people.some(({ value }) => value === person?.value)) choose(0);
  });
  useEffect(() => {
    if (people.length) begin();
  }, [people]);
  if (people.length < 2) return null;
  return (
    <DropDownButton
      title={estimateFor}
      entries={people.map(({ label = '', value }) => ({ label, value }))}
      selected={person?.value}
      onSelect={(_entry, position) => {
        // Runs only for a pick by hand, before the store changes, and not for the default choice.
        onChoose();
        choose(position);
      }}
    />
  );
}
