/*
 * Shows up to three pieces of editors' content as cards that share a wrapping row. A pressed link
 * is first tracked under its card's id and then followed.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/cards/Card';
import { HtmlViewer } from '@/components/text/HtmlViewer';
import { useTrackPress } from '@/member/useTrackPress';
import type { PlanContent } from '@/services/member/accumulators';
import { useFollowLink } from './useFollowLink';

/**
 * Further tiles are dropped, and EVENTS has names for just this many cards.
 */
const MOST_TILES = 3;

/**
 * Keyed by the content's id, not its place in the row. An id that isn't listed is still tracked,
 * with an undefined subSubCapability.
 */
const EVENTS: Readonly<Record<string, string>> = {
  'card-1': 'CARD_CTA_1',
  'card-2': 'CARD_CTA_2',
  'card-3': 'CARD_CTA_3',
};

/** Recommendations by the plan's editors for this member. */
export function ContentTiles({ tiles }: { tiles: readonly PlanContent[] }) {
  const trackPress = useTrackPress();
  const follow = useFollowLink();
  const press = (id: string, link: string) => {
    const event = { capability: 'MY_PLAN', subCapability: 'PLAN_ACTIVITY', subSubCapability: EVENTS[id] };
    trackPress(event);
    follow(link);
  };
  return (
    <View style={styles.tiles}>
      {tiles.slice(0, MOST_TILES).map(({ id = '', body }) => (
        <Card key={id} style={styles.tile}>
          <HtmlViewer value={body} onLink={link => press(id, link)} />
        </Card>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 15 },
  tile: { flexGrow: 1, flexBasis: 280 },
});
