import { Card } from '../cards/Card';
import { CalendarFullView, type CalendarFullViewProps } from './CalendarFullView';
import { useMissingRoom } from './week';

/** What a page keeps free beside the card, and the card's own line. */
const OUTSIDE = 20 + 1;
const PADDING = 15;

/** A calendar on a page. On small phones it takes the card's padding and the page's margins. */
export function CalendarCard(props: CalendarFullViewProps) {
  const missing = useMissingRoom(OUTSIDE + PADDING);
  const ofPadding = Math.min(PADDING, missing);
  return (
    <Card style={{ paddingHorizontal: PADDING - ofPadding, marginHorizontal: ofPadding - missing }}>
      <CalendarFullView {...props} />
    </Card>
  );
}
