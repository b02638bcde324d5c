/*
 * Fills the premium's line with the first of four things that applies: a nurse's call, a quiet row
 * if there is nothing to do now, the prompt for spouses, or a band with the sum and a button to
 * pay. The premium selectors supply the facts, and seenTo turns them into the quiet row's words.
 * HomePart gets the state and the request for the balance, while the outer view reserves height so
 * that the page doesn't jump when the answer comes.
 */
import CalendarCheck from 'lucide-react-native/icons/calendar-check';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { LinkRow } from '@/components/buttons/LinkRow';
import { useIsWide } from '@/components/page/useIsWide';
import { formatDate } from '@/format/formatDate';
import { formatMoney } from '@/format/money';
import { useGoToPage } from '@/links/useGoToPage';
import { dashboard } from '@/member/dashboard';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { fill } from '@/texts/fill';
import { Band } from '../Band';
import { HomePart } from '../HomePart';
import {
  arePlansUnknown,
  getBillsToPay,
  getCallOnTop,
  getPayer,
  getPremium,
  getPremiumState,
} from '../premium';
import { useIsPaymentOpen } from '../useIsPaymentOpen';
import { NextCall } from './NextCall';
import { PaymentPrompt } from './PaymentPrompt';
import { SumDue } from './SumDue';

/** A row with the premium that is due, or who pays it. */
export function PremiumDue() {
  const texts = useTexts('dashboard');
  const { nothingToPay, nothingToDo } = useTexts('payments');
  const language = useLanguage();
  const state = useSelector(getPremiumState);
  // Until the plans are known, the part counts as loading, whatever the state of the balance.
  const isUnknown = useSelector(arePlansUnknown);
  const { kind, amount, dueOn, isPastDue } = useSelector(getPremium);
  const isSpouse = useSelector(getPayer) === 'spouse';
  const goToPage = useGoToPage();
  // If nothing is due any more, the payment has arrived.
  const isPaymentOpen = useIsPaymentOpen() && amount > 0;
  const bills = useSelector(getBillsToPay);

  const openPayments = (label: string, pays?: string) =>
    goToPage({ on: 'link', key: 'Payments', params: { pays }, event: { label } });
  const date = formatDate(dueOn, 'dayOfYear', { language }) ?? '';
  const money = formatMoney(amount) ?? '';
  const sum = date ? fill(texts.amountOn, { amount: money, date }) : money;

  // The order matters: an open payment comes first, then an amount that isn't above zero. Only
  // then does 'due' return undefined, which makes way for the prompt or the band. An amount of 50
  // with kind 'planned' gives the sum as title and the note for a planned payment.
  const seenTo = () => {
    if (isPaymentOpen) return { title: texts.premiumChecked, note: texts.premiumCheckedNote };
    // Unlike a test for zero or less, this also holds for NaN.
    if (!(amount > 0)) return { title: nothingToPay, note: nothingToDo };
    if (kind === 'due') return undefined;
    return { title: sum, note: kind === 'planned' ? texts.premiumPlanned : texts.premiumAutopay };
  };
  const quiet = seenTo();
  const call = useSelector(getCallOnTop);
  const isWide = useIsWide();
  // The exact opposite of the loading state that HomePart gets below, so both must change
  // together.
  const isTold = state !== 'loading' && !isUnknown;
  // Whatever has come meanwhile, the links below stay where they are.
  const [wasAwaited] = useState(!isTold);
  // Later styles win, so a wide screen has 70 in place of 88 or 138. A spouse gets 138 only if the
  // answer was still awaited at the first render, as useState keeps its first value.
  return (
    <View style={[styles.room, isSpouse && wasAwaited && styles.roomForTwo, isWide && styles.roomForLines]}>
      <HomePart
        isRow
        state={isUnknown ? 'loading' : state}
        missing={texts.missingPremium}
        request={dashboard.actions.accountBalanceRequest}
      >
        {call ? (
          <NextCall isRow call={call} />
        ) : quiet ? (
          <LinkRow bold icon={CalendarCheck} {...quiet} onPress={() => openPayments(quiet.title)} />
        ) : isSpouse ? (
          <PaymentPrompt isRow />
        ) : (
          <Band
            isRow
            isOverdue={isPastDue}
            action={{
              title: texts.payNow,
              // A single bill sends its contract ID along. With several bills, or none, no plan is
              // named.
              onPress: () => openPayments(texts.payNow, bills.length > 1 ? undefined : bills[0]?.contractId),
            }}
          >
            <SumDue />
          </Band>
        )}
      </HomePart>
    </View>
  );
}

const styles = StyleSheet.create({
  /** The height that any answer needs on a phone, so that the tiles below don't move. */
  room: { minHeight: 88, justifyContent: 'center' },
  /** The height if each text takes one line. */
  roomForLines: { minHeight: 70 },
  /** The height with a second button below the first line. */
  roomForTwo: { minHeight: 138 },
});
