/*
 * Lists the member's bills as links, one row per invoice. The list comes through the
 * InvoiceHistory slice, and a press hands the invoice and contract ids to the page that shows the
 * document.
 */
import { View } from 'react-native';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useAnswer } from '@/module/useAnswer';
import { useModule } from '@/navigation/useModule';
import { invoiceHistoryCalls } from '../calls/historyCalls';
import type { layouts } from '../screens';
import { InvoiceHistory } from '../state';

/** Each bill opens as the document that came by mail. */
export function Bills() {
  const texts = useTexts('payments');
  const language = useLanguage();
  const { navigate } = useModule<typeof layouts.digital>();
  const { state, answer, retry } = useAnswer(InvoiceHistory, invoiceHistoryCalls.invoiceHistory, {});
  // Without an answer the list is empty too, so the empty message is used only once the state is
  // `shown`.
  const bills = answer ?? [];
  // A row is titled by the month in which billing starts, or else by the creation date; `||` also
  // passes over an empty string. The note joins only the parts that exist, so no separator is left
  // dangling without a plan name.
  return (
    <View style={{ gap: 10 }}>
      <AppText variant="heading">{texts.bills}</AppText>
      <PageState
        state={state === 'shown' && !bills.length ? 'empty' : state}
        message={texts.noBills}
        onRetry={retry}
      >
        <RowCard>
          {bills.map(({ invoiceId, contractId, amount, billFromDt, invoiceCreatedDt, products }) => (
            <LinkRow
              key={invoiceId}
              title={formatDate(billFromDt || invoiceCreatedDt, 'month', { language }) ?? texts.bill}
              note={[products?.[0]?.planNm, formatMoney(amount)].filter(Boolean).join(' · ')}
              onPress={() => navigate('pdfViewPage', { pdfInvoiceData: { invoiceId, contractId } })}
            />
          ))}
        </RowCard>
      </PageState>
    </View>
  );
}
