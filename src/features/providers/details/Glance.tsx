import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { mayEdit } from '@/care/careTeam';
import type { useChoosePhysician } from '@/care/physician/useChoosePhysician';
import { joiningDay } from '@/care/provider/marks';
import { NetworkChange } from '@/care/provider/NetworkChange';
import { ProviderMarks } from '@/care/provider/ProviderMarks';
import { RightsMissing } from '@/care/provider/RightsMissing';
import { SSProviderImageCard } from '@/care/provider/SSProviderImageCard';
import { useOpenNow } from '@/care/provider/useOpenNow';
import type { SaveEnd } from '@/care/provider/useSaveProvider';
import { numberOf } from '@/care/selectors';
import { OwnVisitLine } from '@/features/booking/parts';
import { useTexts } from '@/member/texts';
import type { Answered } from '@/module/useAnswer';
import type { ReviewSummary } from '@/services/member/reviews';
import { isTablet } from '@/themes/metrics';
import type { Costs } from '../cost/useCosts';
import { CareTeamChoice } from './CareTeamChoice';
import { Figures } from './Figures';
import { Office } from './Office';
import { officesOf } from './officesOf';
import { PhysicianChoice } from './PhysicianChoice';
import { usePaidFor } from './usePaidFor';
import type { useProviderDetails } from './useProviderDetails';
import { Who } from './Who';

interface GlanceProps {
  provider: NonNullable<ReturnType<typeof useProviderDetails>['provider']>;
  /** How far the details are. */
  state: Answered<unknown>['state'];
  isOOS: boolean;
  costs: Costs;
  /** What the list said that it costs. */
  listedCost?: number | null;
  /** What the member came for, when it isn't a visit. */
  procedure?: string;
  rating: Answered<ReviewSummary>;
  choice: ReturnType<typeof useChoosePhysician>;
  /** Leads to the choice of another first doctor. */
  onReplace: () => void;
  /** The member has put the provider on the care team, or taken them off it. */
  onSaved: (end: SaveEnd) => void;
}

/** Who, where, what it costs, and what others say. */
export function Glance(props: GlanceProps) {
  const { provider, state, isOOS, costs, listedCost, procedure, rating, choice, onReplace, onSaved } = props;
  const texts = useTexts('providerSearch');
  const paidFor = usePaidFor(provider, procedure);
  const openNow = useOpenNow(provider);
  const mayReplace = useSelector((root: object) => mayEdit(root, 'managePcp'));
  // What the list said stands until the provider's own price has come.
  const { begins } = costs;
  const ownCost = begins.state === 'shown' && begins.costs;
  const cost = numberOf(ownCost ? ownCost.estimatedCostShare : listedCost);
  return (
    <>
      {/* The first line tells already who joins the network later. */}
      {joiningDay(provider) && !provider.isUpcomingPCP ? null : (
        <NetworkChange provider={provider} onReplace={mayReplace ? onReplace : undefined} />
      )}
      <View style={styles.top}>
        <Who
          provider={provider}
          // Nothing is said of the plan before somebody knows.
          isKnown={state === 'shown' || provider.networkList !== undefined}
        />
        <SSProviderImageCard provider={provider} size={isTablet ? 120 : 72} />
      </View>
      <OwnVisitLine provider={provider} />
      {/* The first line tells already who is preferred. */}
      <ProviderMarks provider={{ ...provider, isPpnProvider: false }} isExplained />
      {isOOS ? null : (
        <>
          <RightsMissing />
          <View style={styles.choices}>
            <CareTeamChoice
              provider={provider}
              // Prices outside of the network are no reason to keep somebody.
              disabled={costs.isOutsideWanted}
              onEnd={onSaved}
            />
            <PhysicianChoice provider={provider} choice={choice} />
          </View>
        </>
      )}
      {state === 'failed' && cost === null ? null : (
        <Figures
          hasNoPrices={costs.network.is === 'planEnded'}
          state={begins.state}
          cost={cost}
          paidFor={begins.costs?.pricedFor ?? paidFor}
          notCovered={begins.costs?.notCovered}
          dependsOn={begins.costs?.dependsOn}
          day={costs.holdsFrom}
          untilThen={costs.untilThen}
          rating={isOOS ? undefined : rating}
        />
      )}
      <Office
        isGlance
        office={officesOf(provider)[0]}
        openNow={state === 'loading' ? undefined : (openNow ?? texts.hoursUnknown)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  /** Equally wide: their words change with a press, and nothing moves then. */
  choices: { flexDirection: 'row', gap: 10 },
  top: { flexDirection: 'row', alignItems: 'flex-start', gap: 15 },
});
