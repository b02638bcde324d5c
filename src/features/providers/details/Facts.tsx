import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { SectionHeading } from '@/components/text/SectionHeading';
import { useTexts } from '@/member/texts';
import type { ProviderDetailsRecord } from '@/services/member/providerRecords';

/** When the office is open, and what else is known of the provider. What is not known has no heading. */
export function Facts({ provider }: { provider: ProviderDetailsRecord }) {
  const texts = useTexts('providerSearch');
  const { officeHours, languageCodes, certifications, boardCertifications, hospitalAffiliations } = provider;
  const facts: [title: string, lines?: readonly string[] | null][] = [
    [texts.speaks, languageCodes],
    [texts.hospitals, hospitalAffiliations],
    [texts.education, [...(certifications ?? []), ...(boardCertifications ?? [])]],
  ];
  return (
    <>
      <SectionHeading title={texts.hours} />
      <Card>
        {officeHours?.length ? (
          officeHours.map(({ dayOfWeek = '', beginHour, endHour }) => (
            <AppText
              key={dayOfWeek}
            >{`${dayOfWeek}: ${[beginHour, endHour].filter(Boolean).join(' – ')}`}</AppText>
          ))
        ) : (
          <AppText variant="note">{texts.closed}</AppText>
        )}
      </Card>
      {facts.map(([title, lines]) =>
        lines?.length ? (
          <Card key={title}>
            <AppText variant="smallBold">{title}</AppText>
            <AppText>{lines.join(', ')}</AppText>
          </Card>
        ) : null,
      )}
    </>
  );
}
