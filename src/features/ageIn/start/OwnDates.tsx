import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { getMedicareStatus, getPlanKind } from '@/member/plan/memberFlags';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import { textColumn } from '@/themes/metrics';
import { useMedicareWindow } from '../useMedicareWindow';
import { useQuiz } from '../useQuiz';

/** Other dates that depend on the birthday, in chronological order. Missing any of them costs money. */
export function OwnDates() {
  const texts = useTexts('ageInData');
  const kind = useSelector(getPlanKind);
  const hasMedicare = useSelector(getMedicareStatus);
  const { hasSignedUp } = useQuiz();
  const { today, dates, say } = useMedicareWindow();
  if (!dates || hasMedicare) return null;
  const hasBegun = dates.first <= today;
  const first = { day: say(dates.first) };
  // After a late sign-up, the start of Part B is only on the member's Medicare card, and these dates depend on it.
  const isInOwnTime = dates.state !== 'missed' && dates.state !== 'again';
  const plans =
    hasSignedUp && !isInOwnTime ? texts.plansSoon : fill(texts.plansUntil, { day: say(dates.plansUntil) });
  const supplement = hasSignedUp
    ? texts.supplementSoon
    : fill(texts.supplementUntil, { day: say(dates.supplementUntil) });
  const rows = [
    {
      // There are no tax credits for plans from a job.
      isLeftOut: kind === 'employer',
      title: hasBegun ? texts.creditNow : fill(texts.creditBy, first),
      text: texts.creditText,
    },
    { title: hasBegun ? texts.savingsNow : fill(texts.savingsBy, first), text: texts.savingsText },
    { title: plans, text: texts.plansText },
    { title: supplement, text: texts.supplementText },
  ];
  return (
    <Card style={styles.card}>
      <AppText variant="heading">{texts.datesTitle}</AppText>
      {hasSignedUp ? null : (
        <AppText variant="note">{fill(texts.datesText, { deadline: say(dates.deadline) })}</AppText>
      )}
      {rows.map(({ isLeftOut, title, text }) =>
        isLeftOut ? null : (
          <AppText key={title} style={styles.text}>
            <AppText variant="bodyBold">{title}</AppText>
            {`\n${text}`}
          </AppText>
        ),
      )}
    </Card>
  );
}

const styles = StyleSheet.create({ card: { gap: 15 }, text: { maxWidth: textColumn } });
