import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { RowCard } from '@/components/cards/Card';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { AppText } from '@/components/text/AppText';
import { Label } from '@/components/text/Label';
import { RecordingMark } from '@/components/text/RecordingMark';
import { formatDate } from '@/format/formatDate';
import { useLanguage } from '@/member/useLanguage';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/services/analytics';
import type { ConditionGuideline, GuidelineGroup } from '@/services/member/careLaunchpad';
import { useCareTexts } from '../useCareTexts';

/** What doctors recommend for the member's condition, and when it was last done. */
export function ConditionGuidelines({ groups }: { groups: readonly GuidelineGroup[] }) {
  const { sectionFourHeader } = useCareTexts('templatePageContent');
  const known = groups.filter(group => group?.title || group?.childData?.length);
  if (!known.length) return null;
  return (
    <View style={styles.whole}>
      <SectionHeading title={sectionFourHeader} />
      {known.map(({ title, subTitle, childData }) => {
        const entries = childData?.filter(entry => entry?.labelTitle) ?? [];
        return (
          <RecordingMark key={title} as="masked" style={styles.whole}>
            {title ? <AppText variant="bodyBold">{title}</AppText> : null}
            {subTitle ? <AppText variant="note">{subTitle}</AppText> : null}
            {entries.length ? (
              <RowCard>
                {entries.map(entry => (
                  <CollapsiblePanel
                    key={entry.labelTitle}
                    title={entry.labelTitle ?? ''}
                    note={entry.labelSubTitle}
                  >
                    <Details {...entry} />
                  </CollapsiblePanel>
                ))}
              </RowCard>
            ) : null}
          </RecordingMark>
        );
      })}
    </View>
  );
}

function Details({
  description,
  estimatedCost,
  rewardsText,
  lastVisit,
  showSchedulenow,
}: ConditionGuideline) {
  const texts = useCareTexts('templatePageContent');
  const language = useLanguage();
  const facts: [title: string, value?: string | null][] = [
    [texts.estimatedCost, estimatedCost],
    [texts.rewards, rewardsText],
    [texts.lastVisit, formatDate(lastVisit, 'medium', { language })],
  ];
  const schedule = () => {
    const label = 'user has Clicked Schedule now button';
    sendEvent('Care And Condition Page', 'Guideliness section Scenario', label);
    NavigationService.navigate('findCare');
  };
  return (
    <>
      {description ? <AppText>{description}</AppText> : null}
      <View style={styles.facts}>
        {facts.map(([title, value]) => (value ? <Label key={title} title={title} value={value} /> : null))}
      </View>
      {showSchedulenow ? <AppButton title={texts.scheduleNow} onPress={schedule} /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  whole: { gap: 10 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 30, rowGap: 8 },
});
