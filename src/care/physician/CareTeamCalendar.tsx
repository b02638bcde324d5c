import { useState } from 'react';
import { useSelector } from 'react-redux';
import { Dialog } from '@/components/feedback/Dialog';
import { DropDownButton } from '@/components/form/DropDownButton';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { fill } from '@/texts/fill';
import { joiningDay } from '../provider/marks';
import { NetworkChange } from '../provider/NetworkChange';
import type { ProviderFacts } from '../selectors';
import { startMonths } from './startMonths';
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
    </Dialog>
  );
}
