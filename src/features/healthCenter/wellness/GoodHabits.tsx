/*
 * Draws a fixed list of tips in which each row logs its press and then runs an action of its own.
 * The actions lead to another page of the health center, through the app's general links, or out
 * to a web page. Titles and web addresses come from the texts, so the list is built again on each
 * render.
 */
import { View } from 'react-native';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { openWebPage } from '@/components/outside/openWebPage';
import { useGoToPage } from '@/links/useGoToPage';
import { useModule } from '@/navigation/useModule';
import type { HealthCenterScreens } from '../screens';
import { useCareEvents } from '../useCareEvents';
import { useCareTexts } from '../useCareTexts';

/** Good habits for staying healthy, with links to get started. */
export function GoodHabits() {
  const texts = useCareTexts();
  const { navigate } = useModule<HealthCenterScreens>();
  const goToPage = useGoToPage();
  const tell = useCareEvents('HEALTH_WELLNESS');
  const openPrograms = () => navigate('careAndCondition', { navigateToAvailablePrograms: true });
  // Each entry holds event, title and action. The event is also the React key, so it must be
  // unique: two of them start with '3_' but differ after that.
  const points = [
    ['1_PREVENTIVE_SCREENINGS', texts.pointScreenings, () => navigate('careChecklist')],
    ['2_CHRONIC_CONDITION_MANAGEMENT', texts.pointCondition, () => goToPage({ on: 'careManagement' })],
    ['3_WEIGHT_BMI_MAINTENANCE', texts.pointWeight, () => openWebPage(texts.pointWeightURL)],
    ['3_HEALTHY_EATING_PHYISCAL_ACTIVITY', texts.pointFood, () => openWebPage(texts.pointFoodURL)],
    ['4_SUBSTANCE_ABUSE', texts.pointSubstances, openPrograms],
    ['5_MANAGE_WELLBEING', texts.pointWellbeing, openPrograms],
  ] as const;
  return (
    <View style={{ gap: 10 }}>
      <SectionHeading title={texts.pointsTitle} />
      <RowCard>
        {points.map(([event, title, open]) => (
          <LinkRow
            key={event}
            title={title}
            onPress={() => {
              // The first row logs 'CHECKMARK_1_PREVENTIVE_SCREENINGS'. Logging comes before the
              // action that leaves the page.
              tell(`CHECKMARK_${event}`, title);
              open();
            }}
          />
        ))}
      </RowCard>
    </View>
  );
}
