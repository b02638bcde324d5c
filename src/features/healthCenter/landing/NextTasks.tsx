/*
 * Shows the first open tasks of one person on the plan, with a picker if there are several people
 * and a link to the full checklist. The tasks come in as props from the launchpad, for everybody
 * at once; choosing a person only narrows that list and needs no new request here. The narrowed
 * list feeds the panels, the rows and the choice between tasks and an empty state. The same person
 * is passed to the task actions, so they act for whoever is chosen.
 */
import Clock from 'lucide-react-native/icons/clock-3';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { RowCard } from '@/components/cards/Card';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { usePanels } from '@/components/cards/usePanels';
import { UserList } from '@/components/form/UserList';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { getOrvStatus } from '@/member/plan/contracts';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import { isPellar } from '@/themes/brand';
import type { HealthCenterScreens } from '../screens';
import { CareTask } from '../tasks/CareTask';
import type { useCareTasks } from '../tasks/useCareTasks';
import { useFamily } from '../tasks/useFamily';
import { useTaskActions } from '../tasks/useTaskActions';
import { useCareEvents } from '../useCareEvents';
import { useCareStart } from '../useCareStart';
import { useCareTexts } from '../useCareTexts';
import { useWallet } from '../useWallet';

/** Only the first few tasks are shown here. All of them are on a page of their own. */
const SHOWN = 3;

/** The query for all tasks of everybody on the plan. */
export const EVERYTHING = {};

/** The member's next tasks. */
export function NextTasks({ state, retry, open: all }: ReturnType<typeof useCareTasks>) {
  const texts = useCareTexts();
  const { navigate } = useModule<HealthCenterScreens>();
  const isMedicare = useSelector(getOrvStatus);
  const tell = useCareEvents('MY_HEALTH_CENTER');
  const { people } = useCareStart();
  const { place, setPlace, person, theirsOf } = useFamily(people);
  // From here on `open` means the chosen person's tasks, while `all` still holds everybody's.
  const open = theirsOf(all);
  // `EVERYTHING` is also the query with which the launchpad asked for these tasks. Both places
  // have to use the same one, so that the actions concern the list shown here.
  const actions = useTaskActions(EVERYTHING, 'Care Launchpad Page', person);
  const wallet = useWallet();
  // Panels are known by task id, not by position, so an open one stays with its task when the list
  // gets shorter. Opening one closes the other.
  const panel = usePanels(
    open.map(({ taskId }) => taskId),
    { oneAtATime: true },
  );
  const viewAll = () => {
    // Medicare is checked before the brand.
    tell(isMedicare ? 'VIEW_ALL_CARE_TASKS' : isPellar ? 'VIEW_ALL_HEALTH_TRACKER_TASKS' : '');
    sendEvent('Care Launchpad Page', 'PHM Task Action Scenario', 'user has clicked View All Button');
    navigate('careChecklist');
  };
  const goToWallet = () => {
    if (isPellar) tell('TAKE_ME_TO_MY_WALLET');
    // Not every member has a wallet. Without one the empty state below offers no button either.
    wallet?.();
  };
  // The link to all tasks waits for the list to be shown. Of five open tasks the first three
  // become rows. The picker reports a place in the list of people, not a name. `actions.questions`
  // stays outside `PageState`, so it doesn't depend on the state of the list.
  return (
    <View style={styles.section}>
      <SectionHeading
        title={texts.tasksTitle}
        link={state === 'shown' ? { title: texts.viewAllTasks, onPress: viewAll } : undefined}
      />
      <PageState state={state} onRetry={retry}>
        {people.length > 1 ? (
          <UserList
            face="dropDown"
            title={texts.selectItem}
            people={people.map(({ name }) => ({ value: name }))}
            selected={place}
            onSelect={(_person, next) => setPlace(next)}
          />
        ) : null}
        <AppText variant="note">
          {open.length ? texts.careLaunchSubText : texts.careLaunchCompletedSubText}
        </AppText>
        {open.length ? (
          <RowCard>
            {open.slice(0, SHOWN).map(task => (
              <CareTask key={task.taskId} isRow task={task} actions={actions} {...panel(task.taskId)} />
            ))}
          </RowCard>
        ) : (
          <PageState
            state="empty"
            picture={Clock}
            title={texts.noTasksTitle}
            message={texts.noTasksSubTitle}
            action={wallet && { title: texts.takeToWallet, onPress: goToWallet }}
          />
        )}
      </PageState>
      {actions.questions}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 10 } });
