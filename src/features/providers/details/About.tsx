import Accessibility from 'lucide-react-native/icons/accessibility';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { Label } from '@/components/text/Label';
import { SectionHeading } from '@/components/text/SectionHeading';
import { useTexts } from '@/member/texts';
import type { ProviderDetailsRecord } from '@/services/member/providerRecords';
import { Credentials } from './Credentials';
import { Facts } from './Facts';
import { HospitalQuality } from './HospitalQuality';
import { OfficeHours } from './OfficeHours';
import { People } from './People';
import { Section } from './Section';
import { SpecialtyServices } from './SpecialtyServices';
import { SuggestEdit } from './SuggestEdit';

const PHARMACIES = ['06', '07'];

interface AboutProps {
  provider: ProviderDetailsRecord;
  onPrograms: () => void;
}

/** Who the provider is: hours, languages, training, services, and who else works there. */
export function About({ provider, onPrograms }: AboutProps) {
  const texts = useTexts('providerSearch');
  const yesOrNo = (is?: boolean) => (is ? texts.yes : texts.no);
  const { graduationYear, physicianNames, hospitalBasedPhysicians, programList } = provider;
  return (
    <>
      {provider.handicappedAccessIn === 'Y' ? (
        <View style={styles.line}>
          <Icon of={Accessibility} size={20} />
          <AppText style={styles.text}>{texts.handicapAccessible}</AppText>
        </View>
      ) : null}
      <OfficeHours hours={provider.officeHours} />
      <Facts title={texts.speaks} lines={provider.languageCodes} />
      {PHARMACIES.includes(provider.providerTypeCategoryCode ?? '') ? (
        <Card style={styles.card}>
          <Label title={texts.hourPharm} value={yesOrNo(provider.open24Hours)} />
          <Label title={texts.extSupplyNet} value={yesOrNo(provider.extendedSupply)} />
        </Card>
      ) : null}
      {graduationYear ? (
        <>
          <SectionHeading title={texts.education} />
          <Card>
            <Label title={texts.graduationYear} value={graduationYear} />
          </Card>
        </>
      ) : null}
      <Facts title={texts.hospitals} lines={provider.hospitalAffiliations} />
      <Facts title={texts.agesSeen} lines={[provider.providerPatientAgeRange]} />
      <Credentials provider={provider} />
      <Facts title={texts.servOffered} lines={provider.servicesOffered?.map(({ service }) => service)} />
      <Facts
        title={texts.diagnosticImgQuality}
        lines={provider.modalities?.map(({ modalityDesc }) => modalityDesc)}
      />
      {programList?.length ? (
        <>
          <SectionHeading title={texts.programs} link={{ title: texts.seePrograms, onPress: onPrograms }} />
          <Card>
            {programList.map(({ programCode, programTitle }) => (
              <AppText key={programCode}>{programTitle}</AppText>
            ))}
          </Card>
        </>
      ) : null}
      <SpecialtyServices hospitals={hospitalBasedPhysicians} />
      {physicianNames?.length ? (
        <Section title={texts.physiciansHeader} summary={texts.physiciansSubHeader}>
          <People people={physicianNames} />
        </Section>
      ) : null}
      <HospitalQuality provider={provider} />
      <SuggestEdit provider={provider} />
    </>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1 },
  card: { gap: 10 },
});
