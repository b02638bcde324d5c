/*
 * Lays out a provider's record as a column of headings and cards, from accessibility and office
 * hours down to hospital quality. Almost everything comes from the record passed in; the store is
 * asked only whether the plan has ended, which removes the colleagues. Blocks without data are
 * skipped, either by a test here or inside the component, as Facts, Education and Credentials do.
 * Nothing is loaded or kept here, and a press on the programs link goes to the parent through
 * onPrograms.
 */
import Accessibility from 'lucide-react-native/icons/accessibility';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { visitsOf } from '@/care/provider/marks';
import { SuggestEdit } from '@/care/provider/SuggestEdit';
import { Card } from '@/components/cards/Card';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { Label } from '@/components/text/Label';
import { hasPlanEnded } from '@/member/plan/cover';
import { useTexts } from '@/member/texts';
import type { ProviderDetailsRecord } from '@/services/member/providerRecords';
import { isTablet } from '@/themes/metrics';
import { Credentials } from './Credentials';
import { Education } from './Education';
import { Facts } from './Facts';
import { HospitalQuality } from './HospitalQuality';
import { isPharmacy } from './isPharmacy';
import { OfficeHours } from './OfficeHours';
import { People } from './People';
import { SpecialtyServices } from './SpecialtyServices';

interface AboutProps {
  provider: ProviderDetailsRecord;
  /**
   * Called when the member presses the link beside the programs heading, which is drawn only if
   * programList has entries.
   */
  onPrograms: () => void;
}

/** Facts about the provider: hours, languages, training, services and colleagues. */
export function About({ provider, onPrograms }: AboutProps) {
  const texts = useTexts('providerSearch');
  // A missing value reads as "no", because undefined is falsy. This affects the two pharmacy
  // lines, open24Hours and extendedSupply.
  const yesOrNo = (is?: boolean) => (is ? texts.yes : texts.no);
  // Either list may be missing. The programs block tests the length first, as an empty list would
  // otherwise leave a heading above an empty card. For modalities no test is needed: Facts accepts
  // undefined and then draws nothing.
  const { programList, modalities } = provider;
  // Undefined after the plan has ended, so the one length test below hides the heading, the note
  // and the list together. Associations applies the same rule to its collapsible list.
  const physicianNames = useSelector(hasPlanEnded) ? undefined : provider.physicianNames;
  return (
    <>
      {provider.handicappedAccessIn === 'Y' && visitsOf(provider) !== 'video' ? (
        <View style={styles.line}>
          <Icon of={Accessibility} size={isTablet ? 38 : 20} />
          <AppText style={styles.text}>{texts.handicapAccessible}</AppText>
        </View>
      ) : null}
      <OfficeHours hours={provider.officeHours} />
      <Facts title={texts.speaks} lines={provider.languageCodes} />
      <Facts title={texts.hospitals} lines={provider.hospitalAffiliations} />
      <SpecialtyServices hospitals={provider.hospitalBasedPhysicians} />
      <Facts title={texts.agesSeen} lines={[provider.providerPatientAgeRange]} />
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
      {isPharmacy(provider) ? (
        <Card style={styles.card}>
          <Label title={texts.hourPharm} value={yesOrNo(provider.open24Hours)} />
          <Label title={texts.extSupplyNet} value={yesOrNo(provider.extendedSupply)} />
        </Card>
      ) : null}
      <Education provider={provider} />
      <Credentials provider={provider} />
      <Facts title={texts.servOffered} lines={provider.servicesOffered?.map(({ service }) => service)} />
      <Facts title={texts.diagnosticImgQuality} lines={modalities?.map(({ modalityDesc }) => modalityDesc)} />
      {physicianNames?.length ? (
        <>
          <SectionHeading title={isTablet ? texts.physicianAssociationTitle : texts.physiciansHeader} />
          <AppText variant="note">{texts.physiciansSubHeader}</AppText>
          <Card>
            <People people={physicianNames} from={provider} />
          </Card>
        </>
      ) : null}
      <HospitalQuality provider={provider} />
      <SuggestEdit on="details" provider={provider} />
    </>
  );
}

/**
 * Without flexShrink, a long text beside the icon would run past the edge of the row instead of
 * wrapping.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1 },
  card: { gap: 10 },
});
