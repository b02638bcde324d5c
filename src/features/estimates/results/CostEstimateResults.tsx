import Calculator from 'lucide-react-native/icons/calculator';
import ReceiptText from 'lucide-react-native/icons/receipt-text';
import UsersRound from 'lucide-react-native/icons/users-round';
import { hasLimit } from '@/care/costs/limitOf';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { PageState } from '@/components/page/PageState';
import { useTexts } from '@/member/texts';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import type { SosCostDetail } from '@/services/member/estimateRecords';
import { EstimatePage } from '../EstimatePage';
import { partsOf } from '../parts';
import { type PricedEstimate, usePrice } from '../priced';
import { useOpening } from '../useOpening';
import { EstimateBanner } from './EstimateBanner';
import { PartList } from './PartList';

/** Some plans have no limits, such as those beside Medicare. */
const countsTowardLimits = (price: SosCostDetail | null) =>
  Boolean(price?.visitLimits?.length) ||
  hasLimit(price, 'inNetwork', 'Member') ||
  hasLimit(price, 'inNetwork', 'Family') ||
  hasLimit(price, 'preferredNetwork', 'Member');

/** The total of an estimate, with links to the details. */
export default function CostEstimateResults({ estimate }: { estimate: PricedEstimate }) {
  const texts = useTexts('providerSearch');
  const { navigate } = useModule<CareScreens>();
  const { state, answer, retry } = usePrice(estimate, { takesHeld: true });
  const parts = partsOf(answer);
  useOpening('SOSStep5 | Cost Estimates');
  return (
    <EstimatePage>
      <PageState state={state} onRetry={retry}>
        <EstimateBanner estimate={estimate} price={answer} />
        {parts.length ? <PartList estimate={estimate} parts={parts} /> : null}
        <RowCard>
          <LinkRow
            icon={ReceiptText}
            title={texts.provCostPgTab1}
            onPress={() => navigate('CostSummary', { estimate })}
          />
          {countsTowardLimits(answer) ? (
            <LinkRow
              icon={Calculator}
              title={texts.provCostPgTab2}
              onPress={() => navigate('HowThisApplies', { estimate })}
            />
          ) : null}
          <LinkRow
            icon={UsersRound}
            title={texts.provCostPgTab3}
            onPress={() => navigate('SelectedProviders', { estimate })}
          />
        </RowCard>
      </PageState>
    </EstimatePage>
  );
}
