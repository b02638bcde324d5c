import { useSelector } from 'react-redux';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { PaperlessOffer } from './PaperlessOffer';
import { StatementsByYear } from './StatementsByYear';
import { SupplementStatements } from './SupplementStatements';

/** The statements by year, for Medicare members and the older generation. */
export default function HealthStatement() {
  const { yearsIntro } = useTexts('healthStatements');
  const { isMedSupp } = useSelector(getMemberContractPlanName);
  const isMedicare = useModule().layout === 'legacy';
  return (
    <>
      <AppHeader title="healthStatements" />
      <Screen>
        <AppText>{yearsIntro}</AppText>
        {isMedicare && isMedSupp ? <SupplementStatements /> : <StatementsByYear />}
        {isMedicare ? <PaperlessOffer /> : null}
      </Screen>
    </>
  );
}
