import { useSelector } from 'react-redux';
import { Card } from '@/components/cards/Card';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { Label } from '@/components/text/Label';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useAnswer } from '@/module/useAnswer';
import { getFinancialProductVendor, isServedDigitally } from '../selectors';
import { hsa, savingsCalls } from '../state';

/** The member's savings account in three sums. The older platform knows of none. */
export default function Hsa() {
  const texts = useTexts('financialSummary');
  const language = useLanguage();
  const vendor = useSelector(getFinancialProductVendor);
  const hasAccounts = useSelector(isServedDigitally);
  const { state, answer, retry } = useAnswer(hsa, savingsCalls.hsa, hasAccounts ? vendor : undefined);
  const sums = answer ? [answer.currentBalance, answer.contribution, answer.distribution] : [];
  return (
    <>
      <AppHeader title="hsa" />
      <Screen>
        <PageState
          state={hasAccounts ? state : 'empty'}
          onRetry={retry}
          title={texts.empty}
          message={texts.emptyMessage}
        >
          <Card style={{ gap: 8 }}>
            <AppText variant="heading">{answer?.title[language]}</AppText>
            {sums.map(({ _id, text, value }) => (
              <Label key={_id} inLine title={text[language]} value={formatMoney(value)} variant="bodyBold" />
            ))}
          </Card>
        </PageState>
      </Screen>
    </>
  );
}
