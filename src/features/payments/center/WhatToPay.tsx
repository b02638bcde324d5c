import { View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { whatToPay } from '@/member/whatToPay';
import type { PlanDetail } from '@/services/member/payments';
import { replaceDynamicValues } from '../rules/texts';

export function WhatToPay({ plans }: { plans: readonly PlanDetail[] }) {
  const texts = useTexts('payments');
  const language = useLanguage();
  const { amount, dueOn, isPastDue } = whatToPay(plans);
  const until = isPastDue ? texts.payNowPastDue : texts.payBy;
  const note = dueOn
    ? replaceDynamicValues(until, { date: formatDate(dueOn, 'dayOfYear', { language }) })
    : null;
  return (
    <View>
      <AppText variant="title">
        {amount > 0
          ? replaceDynamicValues(texts.amountToPay, { amount: formatMoney(amount) })
          : texts.nothingToPay}
      </AppText>
      <AppText>{amount > 0 ? note : texts.nothingToDo}</AppText>
    </View>
  );
}
