import Gift from 'lucide-react-native/icons/gift';
import HeartPulse from 'lucide-react-native/icons/heart-pulse';
import Phone from 'lucide-react-native/icons/phone';
import Stethoscope from 'lucide-react-native/icons/stethoscope';
import Wallet from 'lucide-react-native/icons/wallet';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useTexts } from '@/member/texts';
import type { CarePlanTask } from '@/services/member/carePlan';
import { colors } from '@/themes/colors';
import type { Drawing } from '@/themes/drawings';
import { AppButton } from '../buttons/AppButton';
import { AppText } from '../text/AppText';
import { BoldText } from '../text/BoldText';
import { MarkedUpText } from '../text/MarkedUpText';
import { ActionCard } from './ActionCard';
import { Card } from './Card';
import { CollapsiblePanel } from './CollapsiblePanel';
import { useTaskWords } from './taskWords';

const LINK_ICONS: Readonly<Record<string, Drawing | undefined>> = {
  findCare: Stethoscope,
  Payments: Wallet,
  RenewMyPlan: Wallet,
  rewardsCenter: Gift,
};

/** Few cards hold more markup than bold words. */
const MARKUP = /<(?!\/?b>)\/?\w/i;

interface TaskCardProps {
  task: CarePlanTask;
  /** The older home's cards have only keys of texts; others may bring the words themselves. */
  hasOnlyKeys?: boolean;
  /** Left out for who may only look. */
  onPress?: () => void;
  /** The member is done with the card, or doesn't want it. */
  onAnswer?: (answer: 'I did this' | 'Dismiss') => void;
  /** A link in the words was pressed. */
  onLink: (address: string) => void;
}

/** Something that the member can do for their health or plan, on the home. */
export function TaskCard({ task, hasOnlyKeys, onPress, onAnswer, onLink }: TaskCardProps) {
  const texts = useTexts('dashboard');
  const { title, description, smallPrint, more, button } = useTaskWords(task, hasOnlyKeys);
  const hasMarkup = MARKUP.test(description);
  const icon = task.subCategory?.toLowerCase() === 'call' ? Phone : LINK_ICONS[task.data?.link ?? ''];
  return (
    <ActionCard
      fillsRow
      icon={icon ?? HeartPulse}
      title={title}
      text={hasMarkup ? '' : description}
      links={[
        ...(button && onPress ? [{ title: button, onPress }] : []),
        ...(onAnswer
          ? [
              { title: texts.taskDone, onPress: () => onAnswer('I did this') },
              { title: texts.taskDismiss, onPress: () => onAnswer('Dismiss') },
            ]
          : []),
      ]}
    >
      {hasMarkup ? <MarkedUpText value={description} onLink={onLink} /> : null}
      {smallPrint ? <AppText variant="tab">{smallPrint}</AppText> : null}
      {more ? <AppText variant="note">{more}</AppText> : null}
    </ActionCard>
  );
}

interface TaskPanelProps extends Pick<TaskCardProps, 'task' | 'onPress' | 'onLink'> {
  /** Both as `usePanels` gives them. */
  isOpen: boolean;
  onToggle: () => void;
  /** Above the name, such as the kind of task. */
  lead?: string;
  /** Under the name, such as the last day. */
  note?: string;
  /** Beside the name, such as the points. */
  aside?: ReactNode;
  /** Between name and description, while it is open. */
  details?: ReactNode;
  /** Stands in a card with others. */
  isRow?: boolean;
  /** What else can be done with it. */
  links?: readonly { title: string; onPress: () => void }[];
}

/** The same in a list, where it opens to say more. */
export function TaskPanel(props: TaskPanelProps) {
  const { task, isOpen, onToggle, onPress, onLink, lead, note, aside, details, isRow, links = [] } = props;
  const { name, description, link, smallPrint, more, button } = useTaskWords(task);
  const panel = (
    <CollapsiblePanel title={name} lead={lead} note={note} aside={aside} isOpen={isOpen} onToggle={onToggle}>
      {details}
      {MARKUP.test(description) ? (
        // Whatever a link in the words names, it means the task's own.
        <MarkedUpText variant="body" value={description} onLink={onPress ?? onLink} />
      ) : (
        <BoldText variant="body">{description}</BoldText>
      )}
      {link ? (
        <AppButton kind="smallLink" startsLeft title={link.title} onPress={() => onLink(link.address)} />
      ) : null}
      {smallPrint ? <AppText variant="tab">{smallPrint}</AppText> : null}
      {more ? <AppText variant="note">{more}</AppText> : null}
      {onPress ? <AppButton title={button} onPress={onPress} /> : null}
      {links.map(other => (
        <AppButton key={other.title} kind="link" {...other} />
      ))}
    </CollapsiblePanel>
  );
  return isRow ? panel : <Card style={[styles.panel, isOpen && styles.open]}>{panel}</Card>;
}

const styles = StyleSheet.create({
  panel: { paddingVertical: 0 },
  open: { borderColor: colors.hyperlinkPrimary },
});
