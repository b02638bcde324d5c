import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { formatMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { whatToPay } from '@/member/whatToPay';
import type { PlanDetail } from '@/services/member/payments';
import { isCovered, overplanned, plannedFor, totalPlanned } from '../rules/planned';
import { replaceDynamicValues } from '../rules/texts';
import { getScheduledPayments } from '../selectors';

interface WhatToPayProps {
  plans: readonly PlanDetail[];
  /** The contracts whose last payment may still arrive. */
  unsettled: readonly string[];
}

/** Whether the member has to do anything, in one sentence. */
export function WhatToPay({ plans, unsettled }: WhatToPayProps) {
  const texts = useTexts('payments');
  const language = useLanguage();
  const schedules = useSelector(getScheduledPayments);
  const settled = plans.filter(({ contractId }) => !unsettled.includes(contractId));
  const { amount, dueOn, isPastDue } = whatToPay(settled.filter(plan => !isCovered(plan, schedules)));
  const planned = plannedFor(schedules, settled);
  const day = (date?: Date | string) => formatDate(date, 'dayOfYear', { language });
  const say = () => {
    if (amount > 0)
      return [
        replaceDynamicValues(texts.amountToPay, { amount: formatMoney(amount) }),
        dueOn && replaceDynamicValues(isPastDue ? texts.payNowPastDue : texts.payBy, { date: day(dueOn) }),
      ];
    if (unsettled.length) return [texts.checkingTitle];
    if (!planned.length) return [texts.nothingToPay, texts.nothingToDo];
    const title = planned.length > 1 ? texts.plannedInAll : texts.plannedFrom;
    const values = { amount: formatMoney(totalPlanned(planned)), date: day(planned[0]?.nextScheduledDate) };
    const isTooMuch = overplanned(settled, schedules).length > 0;
    return [replaceDynamicValues(title, values), isTooMuch ? null : texts.nothingToDo];
  };
  const [title, note] = say();
  return (
    <View>
      <AppText variant="title">{title}</AppText>
      {note ? <AppText>{note}</AppText> : null}
    </View>
  );
}
