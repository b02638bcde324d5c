import { useSelector } from 'react-redux';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { formatMoney } from '@/format/money';
import { useGoToPage } from '@/links/useGoToPage';
import { dashboard } from '@/member/dashboard';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { colors } from '@/themes/colors';
import { Band } from '../Band';
import { HomePart } from '../HomePart';
import { getPremium, getPremiumState } from '../premium';

export function PremiumDue() {
  const texts = useTexts('dashboard');
  const language = useLanguage();
  const state = useSelector(getPremiumState);
  const { amount, dueOn, isPastDue, isAutomatic } = useSelector(getPremium);
  const goToPage = useGoToPage();
  const due = isPastDue ? texts.premiumPastDue : texts.premiumDue;
  return (
    <HomePart state={state} missing={texts.missingPremium} request={dashboard.actions.accountBalanceRequest}>
      <Band
        action={{
          title: texts.payNow,
          onPress: () => goToPage({ on: 'link', key: 'Payments', event: { label: texts.payNow } }),
        }}
      >
        {dueOn ? (
          <AppText variant="small" color={colors.labelTertiary}>
            {due.replace('[date]', formatDate(dueOn, 'dayOfYear', { language }) ?? '')}
          </AppText>
        ) : null}
        <AppText variant="amount" color={colors.labelTertiary}>
          {formatMoney(amount)}
        </AppText>
        {isAutomatic ? (
          <AppText variant="small" color={colors.labelTertiary}>
            {texts.premiumAutopay}
          </AppText>
        ) : null}
      </Band>
    </HomePart>
  );
}
