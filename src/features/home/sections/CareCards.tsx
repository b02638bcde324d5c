import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { shallowEqual, useSelector } from 'react-redux';
import { HorizontalPager } from '@/components/cards/HorizontalPager';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { TaskCard } from '@/components/cards/TaskCard';
import { useIsWide } from '@/components/page/useIsWide';
import type { CardHome } from '@/links/cardRules';
import { getFacts } from '@/links/facts';
import { cardRights, takesAnswer } from '@/links/taskAction';
import { useLinkOut } from '@/links/useLinkOut';
import { dashboard } from '@/member/dashboard';
import { useTexts } from '@/member/texts';
import type { CarePlanTask } from '@/services/member/carePlan';
import { HomePart } from '../HomePart';
import { getCardsState } from '../partContents';
import { getCards } from '../selectors';
import { useFollowLink } from '../useFollowLink';

/** Suggestions for the member's health, one card at a time or all together. */
export function CareCards({ home = 'current' }: { home?: CardHome }) {
  const texts = useTexts('dashboard');
  const state = useSelector(getCardsState);
  const tasks = useSelector(getCards);
  const { mayFollow, mayAnswer } = useSelector(
    (root: object) => cardRights(home, getFacts(root)),
    shallowEqual,
  );
  const isWide = useIsWide();
  const [isOpen, open] = useState(false);
  const { goToPage, askTerms, terms } = useLinkOut(home);
  const followLink = useFollowLink(home === 'current' ? undefined : askTerms);

  const areTogether = isOpen || isWide || tasks.length < 2;
  const card = (task: CarePlanTask) => (
    <TaskCard
      task={task}
      hasOnlyKeys={home === 'older'}
      onPress={mayFollow ? () => goToPage({ on: 'task', task, home }) : undefined}
      onAnswer={
        mayAnswer && takesAnswer(task) ? answer => goToPage({ on: 'task', task, home, answer }) : undefined
      }
      onLink={followLink}
    />
  );
  const keyOf = ({ taskId }: CarePlanTask, place: number) => taskId || `${place}`;
  const link = { title: isOpen ? texts.seeOne : texts.seeAll, onPress: () => open(!isOpen) };
  return (
    <View style={(state === 'loading' || (tasks.length > 1 && !areTogether)) && styles.room}>
      <HomePart state={state} missing={texts.missingCards} request={dashboard.actions.getCarouselRequest}>
        <View style={styles.section}>
          <SectionHeading title={texts.forYourHealth} link={tasks.length > 1 && !isWide ? link : undefined} />
          {areTogether ? (
            <View style={styles.grid}>
              {tasks.map((task, place) => (
                <View key={keyOf(task, place)} style={isWide ? styles.half : styles.whole}>
                  {card(task)}
                </View>
              ))}
            </View>
          ) : (
            <HorizontalPager key={tasks.length} items={tasks} keyOf={keyOf} renderPage={card} />
          )}
        </View>
        {terms}
      </HomePart>
    </View>
  );
}

const styles = StyleSheet.create({
  /** The height of the heading, card and dots, so that the content below doesn't move. */
  room: { minHeight: 211 },
  section: { gap: 10 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 15 },
  whole: { width: '100%' },
  half: { flexGrow: 1, flexBasis: '45%' },
});
