/*
 * Lays out a claim that has been loaded: its heading and decision, a greeting if there is nothing
 * to pay, and two tabs. One tab has the costs, the facts and the coupons, the other the services.
 * The appeal date is the one fact that comes from the caller and not from the claim.
 */
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import Stethoscope from 'lucide-react-native/icons/stethoscope';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { parseMoney } from '@/format/money';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { ClaimDetails } from '@/services/member/claims';
import { ClaimCosts } from '../../details/ClaimCosts';
import { ClaimHeading } from '../../details/ClaimHeading';
import { Coupons } from '../../details/Coupons';
import { claimLine } from '../../details/claimLines';
import { Decision } from '../../details/Decision';
import { DetailTabs } from '../../details/DetailTabs';
import { ServiceLines } from '../../details/ServiceLines';
import { GreetingsCard } from './GreetingsCard';
import { OverviewCard } from './OverviewCard';

const SERVICE_EVENT = ['claims scenario', 'claims detail navigation', 'services information'] as const;

interface OlderClaimBodyProps {
  /**
   * `Required` rules out missing parts, which is why the services and coupons are read without a
   * check. Whoever renders this must have a complete claim.
   */
  claim: Required<ClaimDetails>;
  appealedDate?: string | null;
}

/** A claim's status and the reason for it, followed by its costs or its services. */
export function OlderClaimBody({ claim, appealedDate }: OlderClaimBodyProps) {
  const texts = useTexts('claims');
  const language = useLanguage();
  const { claimDetails, services, claimPaid, pharmacyCoupons } = claim;
  // An amount has to parse to exactly 0 for the greeting, so a claim with 0.01 left to pay doesn't
  // get one.
  const owesNothing = parseMoney(claimPaid.totalMemberResponsibility) === 0;
  const { diagnosisDescription } = claimDetails;
  // The card for this date is left out when the result is empty, as for a claim without a readable
  // appeal date.
  const appealed = formatDate(appealedDate, 'medium', { language });
  // The lengths are tested with a ternary because `&&` would pass on the number 0 for an empty
  // list, and React Native can't draw a number outside a text element.
  return (
    <>
      <ClaimHeading claim={claim} />
      <Decision claim={claimDetails} />
      {owesNothing ? <GreetingsCard data={texts.nothingToPay} /> : null}
      <DetailTabs
        overview={
          <>
            <ClaimCosts claim={claimDetails} paid={claimPaid} />
            <View style={styles.facts}>
              {diagnosisDescription ? (
                <OverviewCard
                  icon={Stethoscope}
                  title={texts.conditionsDiagnosis}
                  value={diagnosisDescription}
                />
              ) : null}
              {appealed ? (
                <OverviewCard icon={CalendarDays} title={texts.appealDate} value={appealed} />
              ) : null}
            </View>
            {pharmacyCoupons.length ? <Coupons coupons={pharmacyCoupons} /> : null}
          </>
        }
        services={
          services.length ? (
            <ServiceLines lines={services.map(claimLine(texts, language))} event={SERVICE_EVENT} />
          ) : (
            <AppText variant="note">{texts.noServices}</AppText>
          )
        }
      />
    </>
  );
}

/**
 * Wrapping moves the second card below the first when both don't fit side by side.
 */
const styles = StyleSheet.create({ facts: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 } });
