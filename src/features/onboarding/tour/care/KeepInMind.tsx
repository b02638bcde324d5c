/*
 * Shows the header entry as an introduction and every other entry as a card with a tip, in the
 * editors' order.
 */
import Lightbulb from 'lucide-react-native/icons/lightbulb';
import { ActionCard } from '@/components/cards/ActionCard';
import { PhoneText } from '@/components/outside/PhoneText';
import { Columns } from '@/components/page/Columns';
import { Lead } from '../blocks/Lead';
import { entryOf, type TourPageProps, textOf } from '../content';

/** Tips for every visit to a doctor. */
export function KeepInMind({ content }: TourPageProps) {
  // The filter below compares objects, not names: the header is left out of the cards only as long
  // as `entryOf` returns the very object from the list.
  const header = entryOf(content, 'header');
  return (
    <>
      <Lead of={header.content} />
      <Columns>
        {content.headerObjMapper
          .filter(entry => entry !== header)
          .map(({ pageTitle, headerTitle = '', content: words }) => (
            <ActionCard key={pageTitle} icon={Lightbulb} title={headerTitle} fillsRow>
              <PhoneText variant="note">{textOf(words)}</PhoneText>
            </ActionCard>
          ))}
      </Columns>
    </>
  );
}
