/*
 * Lets the member choose documents and a plan year, and orders them by mail. The choices live on
 * this page, and the order button fetches them through a function only when it is pressed. Each
 * change by the member gives the button a new key, so React replaces it along with the state it
 * holds. A sent order clears the check boxes without a new key, so the news of its success stays.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { Card } from '@/components/cards/Card';
import { CheckBoxes } from '@/components/form/CheckBox';
import { DropDownButton } from '@/components/form/DropDownButton';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { readDate } from '@/format/readDate';
import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { getPlanKind } from '@/member/plan/memberFlags';
import { useTexts } from '@/member/texts';
import type { Contract } from '@/services/member/session';
import type { PlanKind } from '@/texts/law';
import { documents } from '../state';
import { MailingAddress } from './MailingAddress';
import { OrderByMail } from './OrderByMail';

/** The documents for the next year are available before it starts. For a plan that has ended, its last year's are. */
export function yearsOffered({ planEffectiveDate, expirationDate }: Partial<Contract> = {}) {
  // Gives undefined for a date that is missing or can't be read, so that the defaults below apply.
  const yearOf = (day?: string) => readDate(day ?? '')?.getFullYear();
  const now = new Date().getFullYear();
  // An unknown start counts as this year and an unknown end as next year, so a contract without
  // dates offers both years.
  const [first = now, last = now + 1] = [yearOf(planEffectiveDate), yearOf(expirationDate)];
  // If now is 2024, a plan from 2020 to 2024 offers only 2024. One that ended in 2022 leaves this
  // list empty and offers 2022, and one that starts in 2026 offers 2026. The result therefore has
  // at least one year.
  const years = [now, now + 1].filter(year => year >= first && year <= last);
  return (years.length ? years : [first > now ? first : last]).map(String);
}

/**
 * For these kinds of plan, the list of covered drugs isn't offered.
 */
const WITHOUT_DRUGS: readonly PlanKind[] = ['dental', 'supplement'];

/** Orders the plan's contract and its list of covered drugs on paper. */
export default function EvidenceOfCoverage() {
  const texts = useTexts('documentAndForms');
  const years = yearsOffered(useSelector(getCurrentSelectedContract));
  const hasDrugs = !WITHOUT_DRUGS.includes(useSelector(getPlanKind));
  // There is at least one year to start with, and it is the current one if the plan covers it.
  const [year, setYear] = useState(years[0]);
  const [wanted, setWanted] = useState<string[]>([]);
  const [isMissing, setMissing] = useState(false);
  /** A changed selection counts as a new order. */
  const [orderNumber, setOrderNumber] = useState(0);
  // Runs when the button is pressed. Without a chosen document it returns undefined, which keeps
  // OrderByMail from sending, and the check boxes show the error.
  const order = () => {
    setMissing(!wanted.length);
    return wanted.length ? { documents: wanted, year } : undefined;
  };
  return (
    <>
      <AppHeader text={texts.byMail} />
      <Screen>
        <AppText>{texts.eocText}</AppText>
        <Card style={{ gap: 10 }}>
          <CheckBoxes
            error={isMissing ? texts.chooseDocument : undefined}
            options={[
              { value: 'eoc', label: texts.eoc },
              ...(hasDrugs ? [{ value: 'formulary', label: texts.formulary }] : []),
            ]}
            checked={wanted}
            onChange={now => {
              setMissing(false);
              setWanted(now);
              setOrderNumber(orderNumber + 1);
            }}
          />
          <DropDownButton
            title={texts.planYear}
            entries={years.map(label => ({ label }))}
            selected={year}
            onSelect={({ label }) => {
              setYear(label);
              setOrderNumber(orderNumber + 1);
            }}
          />
          <MailingAddress />
          <OrderByMail
            key={orderNumber}
            title={texts.order}
            creator={documents.actions.eocRequest}
            orderOf={order}
            onSent={() => setWanted([])}
          />
        </Card>
      </Screen>
    </>
  );
}
