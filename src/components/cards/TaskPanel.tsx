import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { CarePlanTask } from '@/services/member/carePlan';
import { colors } from '@/themes/colors';
import { AppButton } from '../buttons/AppButton';
import { AppText } from '../text/AppText';
import { BoldText } from '../text/BoldText';
import { MarkedUpText } from '../text/MarkedUpText';
import { Card } from './Card';
import { CollapsiblePanel } from './CollapsiblePanel';
import { useTaskWords } from './taskWords';

interface TaskPanelProps {
  task: CarePlanTask;
  /** Omitted for people who may not change anything. */
  onPress?: () => void;
  /** A link in the text was pressed. */
  onLink: (address: string) => void;
  /** Both come from `usePanels`. */
  isOpen: boolean;
  onToggle: () => void;
  /** Above the name, such as the kind of task. */
  lead?: string;
  /** Below the name, such as the deadline. */
  note?: string;
  /** Next to the name, such as the points. */
  aside?: ReactNode;
  /** Between name and description while the panel is open. */
  details?: ReactNode;
  /** Draws it as one of several in a card. */
  isRow?: boolean;
  /** Other things to do with it. */
  links?: readonly { title: string; onPress: () => void }[];
}

/** A suggestion for the member, in a list of them. It opens to show more. On the home, use `TaskCard`. */
export function TaskPanel(props: TaskPanelProps) {
  const { task, isOpen, onToggle, onPress, onLink, lead, note, aside, details, isRow, links = [] } = props;
  const { name, description, hasMarkup, link, smallPrint, more, button } = useTaskWords(task);
  const panel = (
    <CollapsiblePanel title={name} lead={lead} note={note} aside={aside} isOpen={isOpen} onToggle={onToggle}>
      {details}
      {hasMarkup ? (
        // Whatever address a link in the text has, it means the task's own.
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
