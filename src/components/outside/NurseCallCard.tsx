import CalendarClock from 'lucide-react-native/icons/calendar-clock';
import { useSelector } from 'react-redux';
import { wasMissed } from '@/member/careManagement';
import { getHelpedName } from '@/member/contracts';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import { ActionCard } from '../cards/ActionCard';
import { type NurseCallProps, useNurseCall } from './useNurseCall';

/** The next call that a nurse makes to the member, or today's that may have been missed. */
export function NurseCallCard(props: NurseCallProps) {
  const texts = useTexts('dashboard');
  const helped = useSelector(getHelpedName);
  const { title, text, time, number, links, edit } = useNurseCall(props);
  const { call, onEdit } = props;
  if (wasMissed(call))
    return (
      <ActionCard
        icon={CalendarClock}
        title={helped ? fill(texts.nurseCallMissedFor, { name: helped }) : texts.nurseCallMissed}
        text={fill(texts.nurseCallMissedText, { time, number })}
        links={onEdit ? [{ title: texts.newCallTime, onPress: edit }] : []}
      />
    );
  return <ActionCard icon={CalendarClock} title={title} text={text} links={links} />;
}
