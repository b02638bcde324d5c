import { useState } from 'react';
import { useSelector } from 'react-redux';
import { Dialog } from '@/components/feedback/Dialog';
import { RadioButtons } from '@/components/form/RadioButtons';
import { formatDate } from '@/format/formatDate';
import { getCurrentSelectedContract } from '@/member/contracts';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { startMonths } from './startMonths';

interface CareTeamCalendarProps {
  name: string;
  busy: boolean;
  /** Gets a day such as "01/01/2027". */
  onApply: (day: string) => void;
  onCancel: () => void;
}

/** From which day a new physician counts. */
export function CareTeamCalendar({ name, busy, onApply, onCancel }: CareTeamCalendarProps) {
  const texts = useTexts('careTeam');
  const { cancel } = useTexts('general');
  const language = useLanguage();
  const months = startMonths(useSelector(getCurrentSelectedContract));
  const [selected, setSelected] = useState(months[0]?.value ?? '');
  return (
    <Dialog
      title={texts.pcpChooseDate.replace('[name]', name)}
      message={texts.pcpChooseDateText}
      onDismiss={onCancel}
      buttons={[
        { title: cancel, kind: 'outlined', disabled: busy, onPress: onCancel },
        { title: texts.pcpApply, busy, onPress: () => onApply(selected) },
      ]}
    >
      <RadioButtons
        options={months.map(({ value }) => ({
          value,
          label: formatDate(value, 'long', { language }) ?? value,
        }))}
        selected={selected}
        onSelect={setSelected}
      />
    </Dialog>
  );
}
