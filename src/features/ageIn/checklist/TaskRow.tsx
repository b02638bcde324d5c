/*
 * Shows one task as a panel with its description, its action and a box to tick it. `taskAction`
 * finds what the task offers: a web page, a section of the education pages or a number to call.
 * Using the action also ticks the task, through the same `onTick` as the box. Whether the panel is
 * open and whether the task is done is decided by the parent.
 */
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { CheckBox } from '@/components/form/CheckBox';
import { openWebPage } from '@/components/outside/openWebPage';
import { PhoneNumber } from '@/components/outside/PhoneNumber';
import { AppText } from '@/components/text/AppText';
import { StateMark } from '@/components/text/StateMark';
import { getDSNPStatus } from '@/member/plan/memberFlags';
import { useTexts } from '@/member/texts';
import type { SectionKey } from '@/texts/ageInEducation';
import { textByKey } from '@/texts/textByKey';
import { colors } from '@/themes/colors';
import { taskAction } from './taskActions';

interface TaskRowProps {
  id: string;
  isDone: boolean;
  /**
   * "saving" locks the box until the answer comes, and "lost" shows an error under it and leaves
   * it free for another try. It is undefined when neither applies.
   */
  sending?: 'saving' | 'lost';
  /** Omitted for tasks that were completed on another day. */
  onTick?: () => void;
  /** The number of the member's own agency, or an empty text. */
  agencyNumber: string;
  onSection: (section: SectionKey) => void;
  /** The first task has the page's main button. */
  isFirst?: boolean;
  isOpen: boolean;
  onToggle: () => void;
}

export function TaskRow(props: TaskRowProps) {
  const { id, isDone, sending, onTick, agencyNumber, onSection, isFirst, isOpen, onToggle } = props;
  const texts = useTexts('ageInData');
  const hasMedicaid = useSelector(getDSNPStatus);
  // Undefined for a task that has a text but no known action. The row then has the description and
  // the box, but no number or button.
  const action = taskAction(texts, id);
  const label = action ? texts[action.label] : '';

  // Ticks first and doesn't wait for the save, so the page or section opens at once even if saving
  // fails later. Without `onTick` it only opens.
  const act = () => {
    onTick?.();
    if (action && 'page' in action) openWebPage(texts[action.page]);
    if (action && 'section' in action) onSection(action.section);
  };
  // A text for tasks that call somebody, and false for those that open something. The agency's
  // number may be an empty text.
  const number = action && 'calls' in action && (action.calls === 'agency' ? agencyNumber : texts.CallNumber);
  // Compares with false on purpose: an empty number is falsy too, but belongs to a call, which
  // `act` can't carry out. Such a row gets neither a number nor a button.
  const hasButton = number === false && Boolean(label);
  return (
    <Card style={[styles.card, isOpen && styles.open]}>
      <CollapsiblePanel
        title={textByKey(texts, id)}
        aside={isDone ? <StateMark is="good">{texts.taskDone}</StateMark> : null}
        isOpen={isOpen}
        onToggle={onToggle}
      >
        <AppText>{textByKey(texts, `${id}_section_description`)}</AppText>
        {number ? (
          <PhoneNumber variant="bodyBold" dials={number} onCall={onTick}>
            {`${label} ${number}`}
          </PhoneNumber>
        ) : null}
        {hasButton ? <AppButton kind={isFirst ? 'main' : 'outlined'} title={label} onPress={act} /> : null}
        {hasMedicaid && action?.minds === 'medicaid' ? <AppText variant="note">{texts.dsnp}</AppText> : null}
        {onTick ? (
          <>
            <CheckBox
              isChecked={isDone}
              disabled={isDone || sending === 'saving'}
              error={sending === 'lost' ? texts.tickLost : undefined}
              onChange={onTick}
            >
              {texts.Complete}
            </CheckBox>
            {isDone || !hasButton ? null : <AppText variant="note">{texts.tickedToo}</AppText>}
          </>
        ) : null}
      </CollapsiblePanel>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: 0 },
  open: { borderColor: colors.hyperlinkPrimary },
});
