/*
 * Shows two tips on paying less for medicines, from the card_1 and card_2 entries. Tip has two
 * layouts: a sentence with a link inside it, or one paragraph for each text. The card's own link
 * to compare prices is separate from these and needs both a drugURL and the entry's button text.
 */
import CircleDollarSign from 'lucide-react-native/icons/circle-dollar-sign';
import Pill from 'lucide-react-native/icons/pill';
import { ActionCard } from '@/components/cards/ActionCard';
import { Columns } from '@/components/page/Columns';
import { AppText } from '@/components/text/AppText';
import type { Drawing } from '@/themes/drawings';
import { getExploreMyPlanItems } from '../../events';
import { useRecordStep } from '../../useRecordStep';
import { Lead } from '../blocks/Lead';
import { type ContentEntry, entryOf, itemsOf, type TourPageProps, textOf } from '../content';
import { useTour } from '../useTour';
import { useComparePrices } from './useComparePrices';

/** Tips for paying less for medicines. */
export function DrugPrescription({ content }: TourPageProps) {
  return (
    <>
      <Lead of={entryOf(content, 'header').content} />
      <Columns>
        <Tip icon={Pill} {...entryOf(content, 'card_1')} />
        <Tip icon={CircleDollarSign} {...entryOf(content, 'card_2')} />
      </Columns>
    </>
  );
}

function Tip({ icon, ...entry }: ContentEntry & { icon: Drawing }) {
  const { pageTitle, headerTitle = '', content, content2, buttonText, buttonLink } = entry;
  const record = useRecordStep(getExploreMyPlanItems);
  const { openLink } = useTour();
  const { drugURL, compare } = useComparePrices();
  // Only the card_1 tip can have a link within its sentence, and only if it has both the link's
  // words and a text to follow them.
  const hasLinkInText = pageTitle?.includes('card_1') && buttonText && content2;
  const paragraphs = typeof content === 'string' ? [content] : itemsOf(content).map(({ text }) => text);
  const onCompare = () => {
    // Without a buttonLink this passes undefined, so compare uses its default, the drugURL.
    compare(buttonLink);
    record('PRESCRIPTIONS_STATIC_LINK');
  };
  // This comes after the hooks because React needs them to run in the same order on each render.
  if (!headerTitle && !paragraphs.length) return null;
  return (
    <ActionCard
      icon={icon}
      title={headerTitle}
      links={drugURL && buttonText ? [{ title: buttonText, onPress: onCompare }] : []}
      fillsRow
    >
      {hasLinkInText ? (
        <AppText variant="note">
          {`${textOf(content)} `}
          <AppText variant="note" onPress={() => openLink(buttonLink)}>
            {buttonText}
          </AppText>
          {` ${textOf(content2)}`}
        </AppText>
      ) : (
        paragraphs.map(text => (
          <AppText key={text} variant="note">
            {text}
          </AppText>
        ))
      )}
    </ActionCard>
  );
}
