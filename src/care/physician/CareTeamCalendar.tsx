import { addDays } from 'date-fns/addDays';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { Dialog } from '@/components/feedback/Dialog';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { DropDownButton } from '@/components/form/DropDownButton';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { fill } from '@/texts/fill';
import { joiningDay, networkChange } from '../provider/marks';
import { NetworkChange } from '../provider/NetworkChange';
import type { ProviderFacts } from '../selectors';
import { normalizePcpDate, startMonths } from './startMonths';
import { useOwnPhysician } from './useOwnPhysician';
import { usePatientNote } from './usePatientNote';

interface CareTeamCalendarProps {
  physician: ProviderFacts;
  /** The name of the relative whose physician this will be. Omitted for the member. */
  relative?: string;
  busy: boolean;
  /** A day such as "01/01/2027", or empty until the member chooses one. */
  selected: string;
  onSelect: (day: string) => void;
  onApply: () => void;
  onCancel: () => void;
}

/** The member's own doctor, if they are leaving the network. Nothing is known about those of relatives. */
function useLeavingDoctor(relative?: string) {
  const doctor = useOwnPhysician();
  const change = doctor && !relative ? networkChange(doctor) : undefined;
  return change?.kind === 'leaves' ? { name: doctor?.displayName ?? '', date: change.date } : undefined;
}

/** Asks for the day from which a new physician is valid. */
export function CareTeamCalendar(props: CareTeamCalendarProps) {
  const { physician, relative, busy, selected, onSelect, onApply, onCancel } = props;
  const { displayName: name = '' } = physician;
  const texts = useTexts('careTeam');
  const { cancel } = useTexts('general');
  const note = usePatientNote(physician);
  const language = useLanguage();
  const months = startMonths(useSelector(getCurrentSelectedContract), new Date(), joiningDay(physician));
  const [isMissing, setMissing] = useState(false);
  const leaving = useLeavingDoctor(relative);
  const isTooLate =
    leaving && selected && normalizePcpDate(selected) > addDays(normalizePcpDate(leaving.date), 1);
  return (
    <Dialog
      title={
        relative
          ? fill(texts.pcpChooseDateTitleFor, { name, person: relative })
          : fill(texts.pcpChooseDateTitle, { name })
      }
      message={texts.pcpChooseDateText}
      onDismiss={onCancel}
      buttons={[
        { title: cancel, kind: 'outlined', disabled: busy, onPress: onCancel },
        { title: texts.pcpApply, busy, onPress: () => (selected ? onApply() : setMissing(true)) },
      ]}
    >
      {note ? <AppText>{note}</AppText> : null}
      <NetworkChange provider={physician} />
      <DropDownButton
        title={texts.pcpChooseDate}
        placeholder={texts.selectDate}
        entries={months.map(({ value }) => ({
          value,
          label: formatDate(value, 'long', { language }) ?? value,
        }))}
        selected={selected}
        onSelect={({ value }) => onSelect(value)}
        error={isMissing && !selected ? texts.dateMissing : undefined}
      />
      {isTooLate ? (
        <MessageBanner level="warning">
          {fill(texts.pcpGap, {
            name: leaving.name,
            date: formatDate(leaving.date, 'dayOfYear', { language }) ?? leaving.date,
          })}
        </MessageBanner>
      ) : null}
    </Dialog>
  );
}
