/*
 * Shows two tip cards whose words and links come from the editors' content, looked up by card
 * name. The second card varies with the member: its icon depends on the kind of plan, and presses
 * on its link are counted if the plan's settings ask for it.
 */
import CircleDollarSign from 'lucide-react-native/icons/circle-dollar-sign';
import Footprints from 'lucide-react-native/icons/footprints';
import { useSelector } from 'react-redux';
import { ActionCard } from '@/components/cards/ActionCard';
import { Columns } from '@/components/page/Columns';
import { getOrvStatus } from '@/member/plan/contracts';
import { sendEvent } from '@/services/analytics';
import { brand } from '@/themes/brand';
import { getExploreMyPlanItems } from '../../events';
import { unboxYourPlan } from '../../state';
import { useRecordStep } from '../../useRecordStep';
import { entryOf, type TourPageProps, textOf } from '../content';
import { useTour } from '../useTour';

/**
 * Nothing but a literal true counts, so the answer is false while the settings haven't loaded.
 */
const hasDiscounts = (root: object) =>
  unboxYourPlan.read(root).ubypInitSuccess?.data?.UbypVisibilityAndDisplayResponse?.vaska365Link === true;

/** Tips for spending less. */
export function DeductiblePlan({ content }: TourPageProps) {
  const isMedicare = useSelector(getOrvStatus);
  const countsDiscounts = useSelector(hasDiscounts);
  const record = useRecordStep(getExploreMyPlanItems);
  const { openLink } = useTour();
  // Turns one content entry into the props of a card. A missing entry gives an empty title and
  // text, and a button needs both a caption and a target: a caption alone shows no link.
  const tip = (name: string, onPress?: () => void) => {
    const { headerTitle = '', content: words, buttonText, buttonLink } = entryOf(content, name);
    const open = () => {
      openLink(buttonLink);
      onPress?.();
    };
    return {
      title: headerTitle,
      text: textOf(words),
      links: buttonText && buttonLink ? [{ title: buttonText, onPress: open }] : [],
      fillsRow: true,
    };
  };
  // Reports the press twice, to analytics and to the tour's own log.
  const countDiscounts = () => {
    sendEvent('cta_click', { cta_name: 'Silver Sneakers', cta_type: 'UBYP Explore My Plan' });
    record('COSTS_STATIC_LINK');
  };
  return (
    <Columns>
      <ActionCard icon={CircleDollarSign} {...tip('card_1')} />
      <ActionCard
        icon={isMedicare ? Footprints : brand.mark}
        {...tip('card_2', countsDiscounts ? countDiscounts : undefined)}
      />
    </Columns>
  );
}
