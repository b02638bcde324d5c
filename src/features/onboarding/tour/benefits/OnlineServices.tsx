/*
 * Draws two cards from the editors' entries `card_1` and `card_2`. The words come from the content
 * alone; the member's plan decides only the icon and the picture of the second card.
 */
import Gift from 'lucide-react-native/icons/gift';
import Hospital from 'lucide-react-native/icons/hospital';
import Stethoscope from 'lucide-react-native/icons/stethoscope';
import { useSelector } from 'react-redux';
import { ActionCard } from '@/components/cards/ActionCard';
import { Picture } from '@/components/cards/Picture';
import { Columns } from '@/components/page/Columns';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { entryOf, type TourPageProps, textOf } from '../content';

/** Members of some plans have access to the plan's own medical centers. */
function hasCareCenters(root: object) {
  // The first flag is required, together with at least one of the other two. With `isZerozuzPCP`
  // alone, the second card keeps the gift. `Boolean` turns a missing flag into false.
  const { isZerozuzPCP, isMyVaskaConnectedCare, isMyVaska } = getMemberContractPlanName(root);
  return Boolean(isZerozuzPCP && (isMyVaskaConnectedCare || isMyVaska));
}

/** Two tips for getting more out of the plan. */
export function OnlineServices({ content }: TourPageProps) {
  const isAtCareCenter = useSelector(hasCareCenters);
  const tip = (name: string) => {
    // An entry without a heading gives a card with an empty title.
    const { headerTitle = '', content: words } = entryOf(content, name);
    return { title: headerTitle, text: textOf(words), fillsRow: true };
  };
  return (
    <Columns>
      <ActionCard icon={Stethoscope} {...tip('card_1')} />
      <ActionCard icon={isAtCareCenter ? Hospital : Gift} {...tip('card_2')}>
        {isAtCareCenter ? <Picture name="zerozuzMedicalCenter" /> : null}
      </ActionCard>
    </Columns>
  );
}
