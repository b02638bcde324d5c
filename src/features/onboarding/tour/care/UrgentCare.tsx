/*
 * Builds the tour page on urgent care from two parts that load apart: the care costs and the
 * nearby places. The costs sit in a PageState of their own, so a failure there has its own retry
 * and leaves the list of places standing. Records without a name are dropped before the list is
 * drawn.
 */
import { shallowEqual, useSelector } from 'react-redux';
import { nameOf } from '@/care/selectors';
import { myCareTeam } from '@/care/state';
import { ItemList } from '@/components/lists/ItemList';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { listState, partState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { NavigationService } from '@/navigation/NavigationService';
import { unboxYourPlan } from '../../state';
import { AmountRow } from '../blocks/AmountRow';
import { Lead } from '../blocks/Lead';
import { entryOf, type TourPageProps } from '../content';
import { getCareCosts } from '../costs/careCosts';
import { useFigures } from '../costs/useFigures';
import { UrgentCarePlace } from './UrgentCarePlace';

/** Where to go for urgent care, what it costs, and which places are near. */
export function UrgentCare({ content }: TourPageProps) {
  const texts = useTexts('unBoxYourPlan');
  // Loads the member's rights to change the care team, which saving a place requires.
  useAnswer(myCareTeam, myCareTeam.calls.getCareTeamInit, {}, { takesHeld: true });
  const { state, answer, retry } = useAnswer(unboxYourPlan, unboxYourPlan.calls.getUbypUrgentCare, {});
  const found = answer?.data?.providers;
  // Both lists go to listState, so it can compare what came with what can be shown. Before an
  // answer both are undefined, which is not the same as an empty list.
  const places = found?.filter(nameOf);
  return (
    <>
      <Lead of={entryOf(content, 'header').content} />
      <Costs />
      <AppText variant="heading">{texts.urgentCareNear}</AppText>
      <PageState
        state={listState(state, found, places)}
        onRetry={retry}
        message={texts.noUrgentCareNear}
        action={{ title: texts.findUrgentCare, onPress: () => NavigationService.navigate('urgentCare') }}
      >
        <ItemList>
          {places?.map(place => (
            <UrgentCarePlace key={`${place.providerKey} ${place.providerAddressKey}`} place={place} />
          ))}
        </ItemList>
      </PageState>
    </>
  );
}

/** What the member pays at each kind of place, if the plan says so. */
function Costs() {
  const texts = useTexts('unBoxYourPlan');
  const { state, retry } = useFigures();
  // The selector returns an object, so shallowEqual compares its fields and spares a render when a
  // new object holds the same amounts.
  const { urgentCare, emergencyRoom } = useSelector(getCareCosts, shallowEqual);
  // One of the two amounts is enough for this part to count as filled: with an urgent care cost
  // and no emergency room cost, a single row shows.
  return (
    <PageState state={partState(state, urgentCare || emergencyRoom)} onRetry={retry}>
      {urgentCare ? <AmountRow amount={urgentCare} label={texts.urgentCareCost} /> : null}
      {emergencyRoom ? <AmountRow amount={emergencyRoom} label={texts.emergencyRoomCost} /> : null}
    </PageState>
  );
}
