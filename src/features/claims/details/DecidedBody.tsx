/*
 * Lays out a decided appeal or authorization: heading, reason with possible next steps, then the
 * overview and the services. The outcome is derived first, because the titles, the banner's level
 * and the next steps all depend on it. The same overview and service lines are then shown either
 * in tabs or below each other.
 */
import { Card } from '@/components/cards/Card';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { PhoneText } from '@/components/outside/PhoneText';
import { AppText } from '@/components/text/AppText';
import { type Fact, Facts } from '@/components/text/Facts';
import { fullName } from '@/format/people';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { CountedEvent } from '@/services/analytics';
import type { DecidedDetails, DecidedServiceRecord } from '@/services/member/appeals';
import { useNameOf } from '../useNameOf';
import { careIn, careOf, daysOf } from './claimLines';
import { DetailTabs } from './DetailTabs';
import { RecordHeading } from './RecordHeading';
import { isRefused, outcomeOf } from './rules';
import { type ServiceLine, ServiceLines } from './ServiceLines';
import { useWayOn } from './useWayOn';

interface DecidedBodyProps {
  type: 'appeals' | 'authorizations';
  details: DecidedDetails<DecidedServiceRecord, unknown>;
  breakdown: readonly Fact[];
  inTabs?: boolean;
  serviceEvent?: CountedEvent;
}

/**
 * Joining turns missing remarks into empty strings, and trimming removes the line breaks left
 * over. Two denied services without remarks therefore give an empty text, which counts as no
 * reason.
 */
const remarksOnDenied = (services: readonly DecidedServiceRecord[]) =>
  services
    .filter(({ serviceDecision }) => serviceDecision === 'Denied')
    .map(({ serviceRemarks }) => serviceRemarks)
    .join('\n')
    .trim();

/** What the plan was asked for, and its decision on each service. */
export function DecidedBody({ type, details, breakdown, inTabs, serviceEvent }: DecidedBodyProps) {
  const texts = useTexts(type);
  const language = useLanguage();
  const { why, whyDenied, whyPartDenied, date, procedure, remarks, noServices } = useTexts('claims');
  const nameOf = useNameOf();
  const { facility, user, primaryDiagnosisCode, services = [] } = details;
  // A closed case takes the decision its services share: closed with two denied services becomes
  // denied.
  const status = outcomeOf(details);
  const isDenied = status.toLowerCase() === 'denied';
  // The reason for the whole case goes first; the remarks on denied services only stand in for it.
  const reason = details.statusReason || remarksOnDenied(services);
  // Gets the derived status instead of the one in the details, so that a closed case is treated by
  // its outcome.
  const wayOn = useWayOn(type, { ...details, status });
  // Denied is tested first because it also counts as refused; what remains for the second title is
  // a partial refusal.
  const titleOfReason = isDenied ? whyDenied : isRefused(status) ? whyPartDenied : why;
  const lineOf = (line: DecidedServiceRecord): ServiceLine => ({
    title: careOf(line),
    facts: [
      [date, daysOf(language, line.serviceDateStart, line.serviceDateEnd)],
      [procedure, line.procedureCd],
      [texts.requested, line.serviceRequested?.toString()],
      [texts.approved, line.serviceApproved?.toString()],
      [texts.denied, line.serviceDenied?.toString()],
      [texts.decision, nameOf(line.serviceDecision ?? '')],
      [remarks, line.serviceRemarks],
    ],
  });
  // Services without a decision match undefined, so they form a group of their own.
  const careWith = (decision?: string) =>
    careIn(services.filter(({ serviceDecision }) => serviceDecision === decision));
  const decisions = [...new Set(services.map(({ serviceDecision }) => serviceDecision))];
  // With different decisions, each gets a line with its care: one approved and one denied service
  // give two lines. With a single decision the care stands alone, and without services it is
  // empty, so the facility becomes the title.
  const care =
    decisions.length > 1
      ? decisions.map(decision => `${nameOf(decision ?? 'pending')}: ${careWith(decision)}`).join('\n')
      : careWith(decisions[0]);
  const overview = (
    <Card>
      <Facts facts={[...breakdown, [texts.description, primaryDiagnosisCode?.description]]} />
    </Card>
  );
  // Null without services: the tab then shows a note instead, and the page without tabs shows
  // nothing.
  const lines = services.length ? <ServiceLines lines={services.map(lineOf)} event={serviceEvent} /> : null;
  return (
    <>
      <RecordHeading
        status={status}
        title={care || facility}
        notes={[care && facility, fullName(user), details.type]}
      />
      {reason || wayOn.length ? (
        <MessageBanner
          level={isDenied ? 'error' : 'info'}
          title={reason ? titleOfReason : undefined}
          hideIcon
        >
          <PhoneText variant="small">{[reason, ...wayOn].filter(Boolean).join('\n')}</PhoneText>
        </MessageBanner>
      ) : null}
      {inTabs ? (
        <DetailTabs overview={overview} services={lines ?? <AppText variant="note">{noServices}</AppText>} />
      ) : (
        <>
          {overview}
          {lines}
        </>
      )}
    </>
  );
}
