/*
 * Draws a card for each of the member's device readings, with its value, unit and, where present,
 * trend. The readings come from the answer that useCareStart loads for the whole health center, so
 * no request is made just for them.
 */
import CircleArrowDown from 'lucide-react-native/icons/circle-arrow-down';
import CircleArrowUp from 'lucide-react-native/icons/circle-arrow-up';
import { View } from 'react-native';
import { Card } from '@/components/cards/Card';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { Label } from '@/components/text/Label';
import { RecordingMark } from '@/components/text/RecordingMark';
import { StateMark } from '@/components/text/StateMark';
import { useCareStart } from '../useCareStart';
import { useCareTexts } from '../useCareTexts';

/** Readings from the member's own devices, and their trend. */
export function Readings() {
  const texts = useCareTexts();
  // Entries that are null or lack a value or caption are dropped. The caption is also the card's
  // key.
  const readings = useCareStart().readings.filter(reading => reading?.value && reading.caption);
  if (!readings.length) return null;
  return (
    <View style={{ gap: 10 }}>
      <SectionHeading title={texts.readingsTitle} />
      <RecordingMark as="leftOut" style={{ gap: 10 }}>
        {readings.map(({ caption = '', value, unit, trend, color }) => {
          // Color alone decides the mark: 'red' gives the upward arrow and 'wrong', while another
          // or a missing color gives 'good', whatever the trend's words say.
          const isHigh = color === 'red';
          // Empty parts are skipped, so ['up', '', '3'] gives "up 3". Without words the mark is
          // left out.
          const words = trend?.filter(Boolean).join(' ');
          return (
            <Card key={caption} style={{ gap: 5 }}>
              <Label title={caption} value={[value, unit].filter(Boolean).join(' ')} variant="amount" />
              {words ? (
                <StateMark is={isHigh ? 'wrong' : 'good'} icon={isHigh ? CircleArrowUp : CircleArrowDown}>
                  {words}
                </StateMark>
              ) : null}
            </Card>
          );
        })}
      </RecordingMark>
    </View>
  );
}
