import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { mayEdit } from '@/care/careTeam';
import { useChoosePhysician } from '@/care/physician/useChoosePhysician';
import { waysOnPage } from '@/care/physician/ways';
import { joiningDay } from '@/care/provider/marks';
import { NetworkChange } from '@/care/provider/NetworkChange';
import { ProviderMarks } from '@/care/provider/ProviderMarks';
import { RightsMissing } from '@/care/provider/RightsMissing';
import { SavedNotices, useSavedNotices } from '@/care/provider/SavedNotices';
import { SSProviderImageCard } from '@/care/provider/SSProviderImageCard';
import { useOpenNow } from '@/care/provider/useOpenNow';
import { numberOf } from '@/care/selectors';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { OwnVisitLine } from '@/features/booking/parts';
import { useTexts } from '@/member/texts';
import type { Answered } from '@/module/useAnswer';
import type { CareScreens } from '@/navigation/screenTables';
import { useKeptState, useModule } from '@/navigation/useModule';
import { sendScreenView } from '@/services/analytics';
import type { ProviderDetailsRecord } from '@/services/member/providerRecords';
import type { ReviewSummary } from '@/services/member/reviews';
import { isTablet } from '@/themes/metrics';
import { type Costs, useCosts } from '../cost/useCosts';
import { CareTeamChoice } from './CareTeamChoice';
import { ChoosingContext } from './choosing';
import { FailedChoice } from './FailedChoice';
import { Figures } from './Figures';
import { MainAction } from './MainAction';
import { Office } from './Office';
import { officesOf } from './officesOf';
import { PhysicianChoice } from './PhysicianChoice';
import { ProgramDetails } from './ProgramDetails';
import { usePaidFor } from './usePaidFor';
import { type ProviderDetailsProps, useProviderDetails } from './useProviderDetails';
import { Who } from './Who';

/** What the page knows of its provider, for whatever stands under the glance. */
export interface ProviderFactsShown {
  provider: ProviderDetailsRecord;
  isOOS: boolean;
  costs: Costs;
  rating: Answered<ReviewSummary>;
  onPrograms: () => void;
}

interface ProviderPageProps extends ProviderDetailsProps {
  /** All the rest, in the way of each generation. */
  renderMore: (known: ProviderFactsShown) => ReactNode;
}

/** The page of a provider begins with a glance: who, where, what it costs, what others say, and how to get there. */
export function ProviderPage({ renderMore, ...props }: ProviderPageProps) {
  const { isOOS = false, procedure, enableAddPCP, personNum } = props;
  const texts = useTexts('providerSearch');
  const { provider, state, retry, refresh, networkList, rating } = useProviderDetails(props);
  const costs = useCosts({ provider, isOOS, networkList, procedure, details: state });
  const paidFor = usePaidFor(provider, procedure?.label);
  const openNow = useOpenNow(provider);
  const saved = useSavedNotices();
  const choice = useChoosePhysician(personNum, waysOnPage[useModule().layout]);
  const { navigate } = useModule<CareScreens>();
  const mayReplace = useSelector((root: object) => mayEdit(root, 'managePcp'));
  const replace = () => navigate('addPcp', { personNum });
  const [showsPrograms, setShowsPrograms] = useKeptState('programs', false);
  useEffect(() => sendScreenView('providerDetails'), []);

  if (provider && showsPrograms)
    return <ProgramDetails provider={provider} onClose={() => setShowsPrograms(false)} />;
  // What the list said stands until the provider's own price has come.
  const { begins } = costs;
  const listed = provider?.estimatedCostShare ?? props.data?.laterCostShare;
  const cost = numberOf(begins.state === 'shown' && begins.costs ? begins.costs.estimatedCostShare : listed);
  const isPlace = provider?.providerEntityType === 'Facility';
  return (
    <ChoosingContext value={{ enableAddPCP, personNum }}>
      <AppHeader text={isPlace ? texts.placeDetail : texts.findCareDetail} />
      <FailedChoice failure={choice.failure} />
      <Screen
        bottomAnswers={saved.last !== undefined}
        bottom={
          provider ? (
            <>
              <SavedNotices {...saved} />
              <MainAction provider={provider} />
            </>
          ) : undefined
        }
      >
        {provider ? (
          <>
            {/* The first line tells already who joins the network later. */}
            {joiningDay(provider) && !provider.isUpcomingPCP ? null : (
              <NetworkChange provider={provider} onReplace={mayReplace ? replace : undefined} />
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
            {isOOS ? null : <RightsMissing />}
            {isOOS ? null : (
              <View style={styles.choices}>
                <CareTeamChoice
                  provider={provider}
                  // Prices outside of the network are no reason to keep somebody.
                  disabled={costs.isOutsideWanted}
                  onEnd={end => {
                    saved.tell(provider, end);
                    if (end === 'added' || end === 'removed') refresh();
                  }}
                />
                <PhysicianChoice provider={provider} choice={choice} />
              </View>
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
        ) : null}
        <PageState state={state} onRetry={retry}>
          {provider
            ? renderMore({ provider, isOOS, costs, rating, onPrograms: () => setShowsPrograms(true) })
            : null}
        </PageState>
      </Screen>
      {choice.windows}
    </ChoosingContext>
  );
}

const styles = StyleSheet.create({
  /** Equally wide: their words change with a press, and nothing moves then. */
  choices: { flexDirection: 'row', gap: 10 },
  top: { flexDirection: 'row', alignItems: 'flex-start', gap: 15 },
});
