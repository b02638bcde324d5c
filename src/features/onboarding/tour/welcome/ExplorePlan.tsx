/*
 * Draws the first page of the tour for members who get no personal video: the editors' lead, then
 * a drop-down of the sections that the tour's context lists. Choosing one hands it to
 * `openSection`, which moves the tour there.
 */
import { StyleSheet, View } from 'react-native';
import { DropDownButton } from '@/components/form/DropDownButton';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useKeptState } from '@/navigation/useModule';
import type { TourSection } from '@/texts/onboarding/tour';
import { colors } from '@/themes/colors';
import { Lead } from '../blocks/Lead';
import { entryOf, type TourPageProps } from '../content';
import { useTour } from '../useTour';

/** Introduces the tour, with links to its sections. */
export function ExplorePlan({ content }: TourPageProps) {
  const texts = useTexts('unBoxYourPlan');
  const { sections, openSection } = useTour();
  const [topic, setTopic] = useKeptState<TourSection | undefined>('topic', undefined);
  // This page is the welcome section itself, so it isn't offered. The label's key is built from
  // the section: "costs" reads `tour_costs`, so a new section needs a text named that way. If no
  // topics remain, the drop-down is left out.
  const topics = sections
    .filter(section => section !== 'welcome')
    .map(value => ({ value, label: texts[`tour_${value}`] }));
  return (
    <>
      <Lead of={entryOf(content, 'header').content} />
      <View style={styles.topics}>
        <AppText variant="heading">{texts.checkingintoTopics}</AppText>
        {topics.length ? (
          <DropDownButton
            title={texts.topic}
            placeholder={texts.selectTopic}
            entries={topics}
            selected={topic}
            onSelect={({ value }) => {
              setTopic(value);
              openSection(value);
            }}
          />
        ) : null}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  topics: { gap: 15, padding: 15, backgroundColor: colors.cardTertiaryBackgroundColor },
});
