/*
 * Shows where the member can get medicine: the header entry's text on top, then one card with the
 * points of the card_1 entry above the nearby pharmacies. The points follow the page's own request
 * through `come`, while NearPharmacies runs its own search. It therefore stands outside this
 * PageState, and each part has its own retry.
 */
import Check from 'lucide-react-native/icons/check';
import { StyleSheet } from 'react-native';
import { Card } from '@/components/cards/Card';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { Lead } from '../blocks/Lead';
import { Points } from '../blocks/Points';
import { entryOf, itemsOf, type TourPageProps } from '../content';
import { NearPharmacies } from './NearPharmacies';

/** Where the member can get medicine, and the pharmacy closest to their home. */
export function CoverageAndPharmacy({ content, come }: TourPageProps) {
  const { headerTitle, content: points } = entryOf(content, 'card_1');
  return (
    <>
      <Lead of={entryOf(content, 'header').content} />
      <Card style={styles.card}>
        <PageState state={come.state} onRetry={come.retry}>
          {headerTitle ? <AppText variant="heading">{headerTitle}</AppText> : null}
          <Points icon={Check} texts={itemsOf(points).map(({ text = '' }) => text)} />
        </PageState>
        <NearPharmacies />
      </Card>
    </>
  );
}

const styles = StyleSheet.create({ card: { gap: 15 } });
