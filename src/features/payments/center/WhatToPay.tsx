import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { formatMoney } from '@/format/money';
import { isOwed, overplanned, whatToPay } from '@/member/payments/whatToPay';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { PlanDetail } from '@/services/member/payments';
import { replaceDynamicValues } from '../rules/texts';
import { getScheduledPayments } from '../selectors';

interface WhatToPayProps {
  plans: readonly PlanDetail[];
  /** The contracts with a payment whose outcome is still unknown. */
  unsettled: readonly string[];
}

/** Says in one sentence whether the member has to do anything. */
export function WhatToPay({ plans, unsettled }: WhatToPayProps) {
  const texts = useTexts('payments');
  const language = useLanguage();
  const schedules = useSelector(getScheduledPayments);
  const settled = plans.filter(({ contractId }) => !unsettled.includes(contractId));
  const { kind, amount, dueOn, isPastDue } = whatToPay(settled, schedules);
  const values = { amount: formatMoney(amount), date: formatDate(dueOn, 'dayOfYear', { language }) };
  const say = () => {
    if (kind === 'due')
      return [
        replaceDynamicValues(texts.amountToPay, values),
        dueOn && replaceDynamicValues(isPastDue ? texts.payNowPastDue : texts.payBy, values),
      ];
    if (unsettled.length) return [texts.checkingTitle];
    const planned = replaceDynamicValues(dueOn ? texts.plannedFrom : texts.plannedInAll, values);
    const isTooMuch = overplanned(settled, schedules).length > 0;
    // The plan's card names what autopay takes only once there is a bill.
    const isUnbilled = amount > 0 && !settled.some(isOwed);
    const note = isUnbilled ? replaceDynamicValues(texts.collectedNext, values) : texts.nothingToDo;
    return [kind === 'planned' ? planned : texts.nothingToPay, isTooMuch ? null : note];
  };
  const [title, note] = say();
  return (
    <View>
      <AppText variant="title">{title}</AppText>
      {note ? <AppText>{note}</AppText> : null}
    </View>
  );
}
