/*
 * Runs a provider's page: it loads the details, works out the costs, and holds the state for
 * saving, for choosing a physician and for the programs page. The results go to the fixed top part
 * and, through `renderMore`, to whatever content the caller wants below it. Saving flows back up:
 * `OwnTeam` reports how it ended, a notice is shown, and the details are refreshed if the care
 * team changed. The parts find the person they act for in `ChoosingContext`, which is filled here.
 */
import { type ReactNode, useEffect } from 'react';
import { useChoosePhysician } from '@/care/physician/useChoosePhysician';
import { waysOnPage } from '@/care/physician/ways';
import { SavedNotices, useSavedNotices } from '@/care/provider/SavedNotices';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { useTexts } from '@/member/texts';
import type { Answered } from '@/module/useAnswer';
import { useKeptState, useModule } from '@/navigation/useModule';
import { sendScreenView } from '@/services/analytics';
import type { ProviderDetailsRecord } from '@/services/member/providerRecords';
import type { ReviewSummary } from '@/services/member/reviews';
import { type Costs, useCosts } from '../cost/useCosts';
import { ChoosingContext } from './choosing';
import { FailedChoice } from './FailedChoice';
import { Glance } from './Glance';
import { MainAction } from './MainAction';
import { OwnTeam } from './OwnTeam';
import { ProgramDetails } from './ProgramDetails';
import { type ProviderDetailsProps, useProviderDetails } from './useProviderDetails';

/** The page's data about its provider, for the content below the top part. */
export interface ProviderFactsShown {
  provider: ProviderDetailsRecord;
  isOOS: boolean;
  costs: Costs;
  rating: Answered<ReviewSummary>;
  /**
   * Switches the whole page over to the programs, so the content that calls this disappears until
   * they are closed.
   */
  onPrograms: () => void;
}

interface ProviderPageProps extends ProviderDetailsProps {
  /** The content below the top part, which differs between generations. */
  renderMore: (known: ProviderFactsShown) => ReactNode;
}

/** The page of a provider. The top part has the name, place, cost, rating and directions. */
export function ProviderPage({ renderMore, ...props }: ProviderPageProps) {
  const { isOOS = false, procedure, enableAddPCP, personNum } = props;
  const texts = useTexts('providerSearch');
  const { provider, state, retry, refresh, networkList, rating } = useProviderDetails(props);
  // The record's own estimate wins as the listed cost. Until there is one, the `laterCostShare`
  // that came with the page's `data` is used.
  const costs = useCosts({
    provider,
    details: state,
    isOOS,
    networkList,
    personNum,
    procedure,
    listedCost: provider?.estimatedCostShare ?? props.data?.laterCostShare,
  });
  const saved = useSavedNotices();
  // One choice is shared by the failure message, the button in `OwnTeam` and the windows at the
  // end of the page. A second call of this hook further down would have its own state, and these
  // parts would no longer agree.
  const choice = useChoosePhysician(personNum, waysOnPage[useModule().layout]);
  const [showsPrograms, setShowsPrograms] = useKeptState('programs', false);
  // Sent once when the page mounts. Opening and closing the programs doesn't count as a new view,
  // because this component stays mounted.
  useEffect(() => sendScreenView('providerDetails'), []);

  // Has to stay below the hooks, since an earlier return would change how many of them run.
  if (provider && showsPrograms)
    return <ProgramDetails provider={provider} onClose={() => setShowsPrograms(false)} />;
  // False until a provider has arrived, so the header begins with the general title and may change
  // to the one for places.
  const isPlace = provider?.providerEntityType === 'Facility';
  // Outside the service area the top part loses its rating and the `OwnTeam` buttons, while
  // `renderMore` still gets the rating along with `isOOS` and decides for itself.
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
          <Glance provider={provider} state={state} costs={costs} rating={isOOS ? undefined : rating}>
            {isOOS ? null : (
              <OwnTeam
                provider={provider}
                isOutside={costs.isOutsideWanted}
                choice={choice}
                onSaved={end => {
                  saved.tell(provider, end);
                  // Only a real change of the care team loads the details again. Any other end
                  // just leaves its notice.
                  if (end === 'added' || end === 'removed') refresh();
                }}
              />
            )}
          </Glance>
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
