import { addDays } from 'date-fns/addDays';
import { DateField } from '@/components/calendar/DateField';
import { DropDownButton } from '@/components/form/DropDownButton';
import { dayOf } from '@/format/dayOf';
import { useTexts } from '@/member/texts';
import type { FriendsAndFamilyMember } from '@/services/member/careTeamRecords';
import { type Access, AccessChoice } from '../share/AccessChoice';

export interface Terms {
  access: Access | null;
  /** The last day, such as "2027-03-31", or null if access has no end. */
  lastDay: string | null;
}

interface AccessStepProps {
  terms: Terms;
  onChange: (terms: Terms) => void;
  friends: readonly FriendsAndFamilyMember[];
  /** The id of an existing caregiver. */
  id?: string;
  /** Errors for missing choices. */
  errors: { access?: string; lastDay?: string };
}

/** Chooses what a caregiver may do, and for how long. */
export function AccessStep({ terms, onChange, friends, id, errors }: AccessStepProps) {
  const texts = useTexts('myAccount');
  const { access, lastDay } = terms;
  const entries = [
    { value: 'ended', label: texts.untilEnded },
    { value: 'day', label: texts.untilDay },
  ];
  return (
    <>
      <AccessChoice
        selected={access}
        onSelect={next => onChange({ ...terms, access: next })}
        friends={friends}
        id={id}
        leavesOut
        error={errors.access}
      />
      <DropDownButton
        title={texts.howLong}
        entries={entries}
        selected={lastDay === null ? 'ended' : 'day'}
        onSelect={({ value }) => onChange({ ...terms, lastDay: value === 'day' ? (lastDay ?? '') : null })}
      />
      {lastDay === null ? null : (
        <DateField
          label={texts.lastDay}
          value={lastDay}
          first={dayOf(addDays(new Date(), 1))}
          onChangeText={day => onChange({ ...terms, lastDay: day })}
          error={errors.lastDay}
        />
      )}
    </>
  );
}
