import { Card } from '../cards/Card';
import { useSpareRoom } from '../text/useSpareRoom';
import { CalendarFullView, type CalendarFullViewProps } from './CalendarFullView';

/** The margins of a page on both sides, and the card's own borders. */
const SIDES = 2 * 20 + 2;
const PADDING = 15;

/** A calendar on a page. On small phones it also uses the page's margins: each day has to fit a thumb. */
export function CalendarCard(props: CalendarFullViewProps) {
  const spare = useSpareRoom(SIDES);
  return (
    <Card
      style={{
        paddingHorizontal: Math.min(PADDING, Math.max(0, spare)),
        marginHorizontal: Math.min(0, spare),
      }}
    >
      <CalendarFullView {...props} />
    </Card>
  );
}
