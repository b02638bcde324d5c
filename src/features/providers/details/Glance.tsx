/*
 * Builds the top part of a provider's page from a provider record, a loading state, costs and an
 * optional rating, which the caller passes in. The loading state decides how much may be said: the
 * network is held back until it is known, the figures are left out when loading failed without an
 * amount, and the hours stay blank while loading. Facts that two neighbouring parts would both
 * state are switched off in one of them. The person to act for comes from `ChoosingContext`, so
 * this has to be drawn inside its provider.
 */
import { type PropsWithChildren, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { mayEdit } from '@/care/careTeam';
import { joiningDay } from '@/care/provider/marks';
import { NetworkChange } from '@/care/provider/NetworkChange';
import { ProviderMarks } from '@/care/provider/ProviderMarks';
import { SSProviderImageCard } from '@/care/provider/SSProviderImageCard';
import { useOpenNow } from '@/care/provider/useOpenNow';
import { OwnVisitLine } from '@/features/booking/parts';
import { useTexts } from '@/member/texts';
import type { Answered } from '@/module/useAnswer';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import type { ReviewSummary } from '@/services/member/reviews';
import { isTablet } from '@/themes/metrics';
import type { Costs } from '../cost/useCosts';
import { ChoosingContext } from './choosing';
import { Figures } from './Figures';
import { Office } from './Office';
import { officesOf } from './officesOf';
import { usePaidFor } from './usePaidFor';
import type { useProviderDetails } from './useProviderDetails';
import { Who } from './Who';

interface GlanceProps extends PropsWithChildren {
  /**
   * Taken from the hook's result without null, so the caller has to wait for a provider before
   * drawing this.
   */
  provider: NonNullable<ReturnType<typeof useProviderDetails>['provider']>;
  /** The state of loading the details. */
  state: Answered<unknown>['state'];
  costs: Costs;
  /** Omitted if there are no reviews for this provider. */
  rating?: Answered<ReviewSummary>;
}

/** The top of a provider's page: name, place, cost and rating. The children are below the name. */
export function Glance({ provider, state, costs, rating, children }: GlanceProps) {
  const texts = useTexts('providerSearch');
  const { navigate } = useModule<CareScreens>();
  const { personNum } = useContext(ChoosingContext);
  // Uses the procedure of `costs.begins`, the same object whose `amount` decides below whether the
  // figures survive a failed load.
  const paidFor = usePaidFor(provider, costs.begins.procedure);
  // Null or undefined turns into `hoursUnknown` in the office row, but only after loading has
  // ended. Until then the row gets no text, so hours still on their way aren't called unknown.
  const openNow = useOpenNow(provider);
  // Without this right, `NetworkChange` gets no `onReplace` at all.
  const mayReplace = useSelector((root: object) => mayEdit(root, 'managePcp'));
  const replace = () => navigate('addPcp', { personNum });
  // A failed load with an amount of 25 still draws the figures, while a failed load with a null
  // amount drops them together with the rating.
  return (
    <>
      {/* For providers who join the network later, `Who` already says so. */}
      {joiningDay(provider) && !provider.isUpcomingPCP ? null : (
        <NetworkChange provider={provider} onReplace={mayReplace ? replace : undefined} />
      )}
      <View style={styles.top}>
        <Who
          provider={provider}
          // Nothing is said about the network until it is known.
          isKnown={state === 'shown' || provider.networkList !== undefined}
        />
        <SSProviderImageCard provider={provider} size={isTablet ? 120 : 72} />
      </View>
      <OwnVisitLine provider={provider} />
      {/* For preferred providers, `Who` already says so. */}
      <ProviderMarks provider={{ ...provider, isPpnProvider: false }} isExplained />
      {children}
      {state === 'failed' && costs.begins.amount === null ? null : (
        <Figures costs={costs} paidFor={paidFor} rating={rating} />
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
  top: { flexDirection: 'row', alignItems: 'flex-start', gap: 15 },
});
