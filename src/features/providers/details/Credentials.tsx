/*
 * Gathers a provider's qualifications from several lists of the record and shows them under one
 * heading. The lists are first cleaned and merged, then tested together, and only then drawn:
 * specialties and groups in a card, certifications and accreditations in collapsible sections.
 * Each part appears only if its own list has entries.
 */
import { StyleSheet } from 'react-native';
import { Card } from '@/components/cards/Card';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { AppText } from '@/components/text/AppText';
import { Label } from '@/components/text/Label';
import { useTexts } from '@/member/texts';
import type { ProviderDetailsRecord } from '@/services/member/providerRecords';
import { Section } from '../Section';
import { People } from './People';

/**
 * Drops missing and blank lines, then repeated ones, keeping the first of each. For example,
 * 'Cardiology', undefined, ' ', 'Cardiology' becomes just 'Cardiology'. The lines later serve as
 * text joined by commas, where a blank would leave a stray comma.
 */
const unique = (lines: readonly (string | undefined)[]) => [
  ...new Set(lines.flatMap(line => (line?.trim() ? line : []))),
];

interface CredentialsProps {
  provider: ProviderDetailsRecord;
  /**
   * Applies to both collapsible sections, certifications and accreditations.
   */
  startsOpen?: boolean;
}

/** The provider's qualifications and who has certified them. */
export function Credentials({ provider, startsOpen }: CredentialsProps) {
  const texts = useTexts('providerSearch');
  const { accreditations, certifications, boardCertifications, physicianGroupAffiliations } = provider;
  // The two sources are alternatives and aren't merged: boardCertifications counts only if
  // certifications is missing or empty.
  const certified = certifications?.length ? certifications : (boardCertifications ?? []);
  // Contracted specialties come first, each followed by its subspecialty. One that is also
  // credentialed therefore keeps its earlier place.
  const specialties = unique([
    ...(provider.contractedSpecialties ?? []).flatMap(
      ({ contractedSpecialtyDesc, contractedSubSpecializationDescription }) => [
        contractedSpecialtyDesc,
        contractedSubSpecializationDescription,
      ],
    ),
    ...(provider.credentialedSpecialties ?? []).map(
      ({ credentialedSpecialtyDesc }) => credentialedSpecialtyDesc,
    ),
  ]);
  // A group without a name would have nothing to show in the list.
  const groups = (physicianGroupAffiliations ?? []).filter(({ name }) => name);
  // Without this test, a provider with none of the four would get a heading with nothing below it.
  if (![certified, specialties, groups, accreditations ?? []].some(list => list.length)) return null;
  return (
    <>
      <SectionHeading title={texts.history} />
      {specialties.length || groups.length ? (
        <Card style={styles.card}>
          {specialties.length ? <Label title={texts.specialties} value={specialties.join(', ')} /> : null}
          {groups.length ? (
            <Label
              title={texts.physicianGroupAffiliations}
              value={<People areGroups people={groups} from={provider} />}
            />
          ) : null}
        </Card>
      ) : null}
      {certified.length ? (
        <Section title={texts.boardCertification} startsOpen={startsOpen}>
          {certified.map(line => (
            <AppText key={line}>{line}</AppText>
          ))}
        </Section>
      ) : null}
      {accreditations?.length ? (
        <Section title={texts.accreditationsTitleLabel} startsOpen={startsOpen}>
          {accreditations.map(({ id, state = '', body = '' }) => (
            <AppText key={`${id} ${body}`}>
              <AppText variant="bodyBold">{`${texts.accreditationStatusLabel}: `}</AppText>
              {state}
              {'\n'}
              <AppText variant="bodyBold">{`${texts.accreditationBodyLabel}: `}</AppText>
              {body}
            </AppText>
          ))}
        </Section>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({ card: { gap: 10 } });
