import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PressableLink } from '@/components/buttons/PressableLink';
import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { formatMoney, parseMoney } from '@/format/money';
import { fullName } from '@/format/people';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { colors } from '@/themes/colors';
import { fontPoints } from '@/themes/fontUnit';
import { StatusMark } from '../StatusMark';
import { useNameOf } from '../useNameOf';

/** What a list shows about a claim, an appeal or an authorization. Any field may be missing. */
export interface RecordSummary {
  date?: string;
  /** The date of the care, if the record also has a date of its own. */
  serviceDate?: string;
  type?: string;
  serviceDescription?: string;
  facility?: string;
  memberFname?: string;
  memberLname?: string;
  /** For lists that can be searched by number. */
  number?: string;
  status?: string;
  /** The plan's name for it in lists, if the status is more specific. */
  listedAs?: string;
  /** For records with costs. */
  cost?: { amount?: string | number };
  /** The reason for a refusal; "" if only the details contain it. */
  refusal?: string;
}

interface RecordCardProps {
  summary: RecordSummary;
  onPress: () => void;
}

/**
 * Type, date and patient on the left; status and amount on the right, or below if the text is large. Without
 * an amount, the name uses the full width.
 */
export function RecordCard({ summary, onPress }: RecordCardProps) {
  const { date, serviceDate, type, serviceDescription: care, facility } = summary;
  const { memberFname, memberLname, number, status, listedAs, cost, refusal } = summary;
  const person = fullName({ firstName: memberFname, lastName: memberLname });
  const whose = [person, number].filter(Boolean).join(' · ');
  const texts = useTexts('claims');
  const nameOf = useNameOf();
  const language = useLanguage();
  const { fontScale } = useWindowDimensions();
  const serviceDay = formatDate(serviceDate, 'medium', { language });
  const amount = cost && formatMoney(cost.amount);
  const owesNothing = cost && parseMoney(cost.amount) === 0;
  const when = (
    <AppText variant="note">
      {[formatDate(date, 'medium', { language }), type].filter(Boolean).join(' · ')}
    </AppText>
  );
  const mark = status ? <StatusMark status={status} intro={listedAs && `${nameOf(listedAs)} ·`} /> : null;
  return (
    <PressableLink onPress={onPress} style={({ pressed }) => [styles.whole, pressed && styles.pressed]}>
      <Card style={styles.card}>
        {cost ? null : (
          <View style={styles.head}>
            {when}
            {mark}
          </View>
        )}
        <View style={[styles.record, { flexBasis: cost ? fontPoints(130) * fontScale : '100%' }]}>
          {cost ? when : null}
          <AppText variant="bodyBold" role="heading" aria-level={2}>
            {care || facility || texts.unnamedProvider}
          </AppText>
          {care && facility ? <AppText variant="note">{facility}</AppText> : null}
          {whose ? <AppText variant="note">{whose}</AppText> : null}
          {serviceDay && serviceDate !== date ? (
            <AppText variant="note">{`${texts.serviceDate}: ${serviceDay}`}</AppText>
          ) : null}
        </View>
        {cost ? (
          <View style={styles.state}>
            {mark}
            <AppText variant="note">{owesNothing ? texts.noCost : texts.youMayOwe}</AppText>
            {owesNothing ? null : amount ? (
              <AppText variant="amount">{amount}</AppText>
            ) : (
              <AppText color={colors.labelSecondary}>{texts.pending}</AppText>
            )}
          </View>
        ) : null}
        {refusal === undefined ? null : (
          <View style={styles.refusal}>
            {refusal ? <AppText variant="small">{refusal}</AppText> : null}
            <AppText variant="smallBold" color={colors.hyperlinkPrimary}>
              {texts.afterRefusal}
            </AppText>
          </View>
        )}
      </Card>
    </PressableLink>
  );
}

const styles = StyleSheet.create({
  whole: { flexGrow: 1 },
  card: { flexGrow: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 15, rowGap: 5 },
  head: {
    width: '100%',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 15,
  },
  record: { flexGrow: 1, flexShrink: 1, gap: 2 },
  state: { alignItems: 'flex-end', marginLeft: 'auto' },
  refusal: { width: '100%', gap: 2 },
  pressed: { opacity: 0.5 },
});
