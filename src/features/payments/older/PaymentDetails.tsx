import { RowCard } from '@/components/cards/Card';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { DetailRow } from './DetailRow';
import { useCallPlan } from './useCallPlan';
import { useWaysToPay } from './useWaysToPay';
import { WayCard } from './WayCard';

/** Explains how to pay in a shop. */
export default function PaymentDetails() {
  const texts = useTexts('payments');
  const { state, ways, details, ask } = useWaysToPay();
  const call = useCallPlan('payment detail scenario');
  return (
    <>
      <AppHeader text={texts.payAtAStore} hideMenu />
      <Screen>
        <AppText variant="title">{texts.payAtAStore}</AppText>
        <PageState state={state} onRetry={ask}>
          <RowCard>
            {details.map((row, position) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: the editors' rows have no ids
              <DetailRow key={position} row={row} />
            ))}
          </RowCard>
          {ways
            .filter(({ phone }) => phone)
            .map(way => (
              <WayCard key={way.key} way={way} onCall={call} />
            ))}
        </PageState>
      </Screen>
    </>
  );
}
