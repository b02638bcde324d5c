import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { Label } from '@/components/text/Label';
import { NamedIcon } from '@/components/text/NamedIcon';
import { statusCapitalize } from '@/features/claims/parts';
import { formatDate } from '@/format/formatDate';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { HsaSummary, SavingsAccount } from '@/services/member/savings';
import { textByKey } from '@/texts/textByKey';
import { maskText } from '../records';

interface AccountCardProps {
  account: SavingsAccount;
  /** The texts for the amounts. */
  summary: HsaSummary | null;
}

/** A savings account. */
export function AccountCard({ account, summary }: AccountCardProps) {
  const texts = useTexts('financialSummary');
  const language = useLanguage();
  const money = (amount: string | number) =>
    formatMoney(amount, { sign: '$ ', cents: 'asReceived', missing: texts.notKnown });
  const { AccountId, AvailableBalance, Contributions, Distributions, Status = '' } = account;
  // In wide windows, two accounts share a line. The date must not wrap.
  const today = formatDate(new Date(), 'medium', { language })?.replaceAll(' ', '\u00a0');
  const icon = statusCapitalize(Status).replace(/\s/g, '');
  return (
    <Card style={styles.card}>
      <AppText variant="bodyBold">{`${texts.hsaHeader} ${today}`}</AppText>
      <View accessible>
        <AppText variant="amountLarge">{money(AvailableBalance)}</AppText>
        <AppText variant="note">{summary?.currentBalance?.text?.[language] || texts.balance}</AppText>
      </View>
      <Label
        inLine
        title={summary?.contribution?.text?.[language] || texts.contributions}
        value={money(Contributions)}
      />
      <Label
        inLine
        title={summary?.distribution?.text?.[language] || texts.distributions}
        value={money(Distributions)}
      />
      <Label inLine title={texts.accountNumber} value={maskText(AccountId)} />
      <Label
        inLine
        title={texts.status}
        style={styles.status}
        value={
          <>
            {/* The icon for open claims is a clock, which would suggest that the account is waiting for something. */}
            {icon === 'statusOpened' ? null : <NamedIcon name={icon} size={18} />}
            <AppText>{textByKey(texts, Status.toLowerCase()) || Status}</AppText>
          </>
        }
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, flexBasis: 280, gap: 8 },
  status: { alignItems: 'center' },
});
