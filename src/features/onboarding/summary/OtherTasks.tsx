/*
 * Splits the member's tasks into cards for what is left to do and a list of what is finished. The
 * tasks come from the store with their completion state, NEXT_TASKS turns an unfinished one into a
 * card's icon, text keys and hand-off name, and useHandOffs supplies the function that its button
 * calls. The task just finished, passed as comingFrom, affects which cards appear, their wording
 * and the hand-offs.
 */
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import Check from 'lucide-react-native/icons/check';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { ActionCard } from '@/components/cards/ActionCard';
import { RowCard } from '@/components/cards/Card';
import { Columns } from '@/components/page/Columns';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { RecordingMark } from '@/components/text/RecordingMark';
import { getOrvStatus } from '@/member/plan/contracts';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { useTexts } from '@/member/texts';
import { colors } from '@/themes/colors';
import { getTasksLookedFor } from '../selectors';
import { type Finished, useHandOffs } from '../useHandOffs';
import { NEXT_TASKS } from './nextTasks';

/** The remaining and the completed tasks. */
export function OtherTasks({ comingFrom }: { comingFrom: Finished }) {
  const texts = useTexts('unBoxYourPlan');
  const tasks = useSelector(getTasksLookedFor);
  const isMedicare = useSelector(getOrvStatus);
  // Despite the selector's name, this is the flags object from which the card texts are chosen,
  // for example by isPPO.
  const flags = useSelector(getMemberContractPlanName);
  const handOffs = useHandOffs(comingFrom);
  const done = tasks.filter(({ isDone }) => isDone);
  // Returning an empty array drops a task, so filtering and joining with the card's data happen in
  // one pass. Tasks without an entry in NEXT_TASKS get no card, even when they are unfinished.
  const open = tasks.flatMap(({ name, isDone }) => {
    // The assessment's page has its own links to the questions.
    const isHere = comingFrom === 'HRASurvey' && name === 'HEALTH_SURVEY';
    const next = isDone || isHere ? undefined : NEXT_TASKS[name];
    return next ? [{ name, ...next }] : [];
  });
  // This looks at the tasks rather than the cards, as the two can differ. After HRASurvey with
  // just HEALTH_SURVEY unfinished, there are no cards but isAllDone is false, so restAtHome is
  // shown instead of nothingLeft.
  const isAllDone = tasks.every(({ isDone }) => isDone);
  const noneOpen = isAllDone ? texts.nothingLeft : texts.restAtHome;
  return (
    <>
      <AppText>{open.length ? texts.leftToDo : noneOpen}</AppText>
      <Columns>
        {open.map(({ name, icon, keys, opens }) => {
          const [title, text, button] = keys({ isMedicare, flags, comingFrom });
          return (
            <ActionCard key={name} icon={icon} title={texts[title]} text={texts[text]} fillsRow>
              <RecordingMark as={name === 'SELECT_MY_PCP' ? 'leftOut' : 'masked'} style={styles.link}>
                <AppButton
                  kind="smallLink"
                  startsLeft
                  icon={ArrowRight}
                  title={texts[button]}
                  onPress={handOffs[opens]}
                />
              </RecordingMark>
            </ActionCard>
          );
        })}
      </Columns>
      {done.length ? (
        <RowCard>
          {done.map(({ name }) => (
            <CompletedRow key={name}>{texts[`${name}_title`]}</CompletedRow>
          ))}
        </RowCard>
      ) : null}
    </>
  );
}

/**
 * Reads as one element for screen readers, with the title and the word for "done" in a single
 * label. The child must be a plain string because it is also written into that label.
 */
function CompletedRow({ children }: { children: string }) {
  const { done } = useTexts('unBoxYourPlan');
  return (
    <View accessible aria-label={`${children}, ${done}`} style={styles.done}>
      <View style={styles.box}>
        <Icon of={Check} size={40} color={colors.systemPositiveDark} />
      </View>
      <AppText variant="bodyBold" style={styles.title}>
        {children}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start', marginBottom: -12 },
  done: { flexDirection: 'row', alignItems: 'center' },
  box: { width: 70, height: 70, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1 },
});
