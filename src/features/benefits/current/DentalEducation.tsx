import Headset from 'lucide-react-native/icons/headset';
import ReceiptText from 'lucide-react-native/icons/receipt-text';
import Search from 'lucide-react-native/icons/search';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { ActionCard } from '@/components/cards/ActionCard';
import { Picture } from '@/components/cards/Picture';
import { AppHeader } from '@/components/page/AppHeader';
import { Columns } from '@/components/page/Columns';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { getOrvStatus } from '@/member/plan/contracts';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { getDashboardConfig } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { useModule } from '@/navigation/useModule';
import { Questions } from '../education/Questions';
import { useDentalEvents } from '../education/useDentalEvents';
import { openPage } from '../openPage';
import type { layouts } from '../screens';

/** Explains dental coverage, its costs, and where to go. */
export default function DentalEducation() {
  const texts = useTexts('dentalEducation');
  const { navigate } = useModule<typeof layouts.frognew>();
  const isMedicareMember = useSelector(getOrvStatus);
  const { medicare, isEgwp, isMedRx, isIHD } = useSelector(getMemberContractPlanName);
  const claims = useSelector((root: object) => getDashboardConfig(root)?.urls?.dentalClaims);
  const { tell, tellLink, tellDisclaimer } = useDentalEvents();

  const openDisclaimer = () => {
    tellDisclaimer(texts.CDTDisclaimerCTA2025);
    openPage(isMedicareMember ? texts.dentalPlansMedicare : texts.CDTDisclaimerCTA2025Link);
  };
  const openEvidence = () => {
    tellLink('EVIDENCE_OF_COVERAGE', 'Evidence of Coverage', 'Benefits');
    NavigationService.navigate('documentsAndForms', {
      tab: 'documents',
      searchText: texts.DntlCardBenCtaTitleOne,
    });
  };
  const openPrices = () => {
    tellLink('COVERAGE_BREAKDOWN', 'Coverage Breakdown', 'Benefits');
    if (texts.coverageBreakDownLink) openPage(texts.coverageBreakDownLink);
    else navigate('coverage', { category: 'dental' });
  };
  const findDentist = () => {
    tellLink('FIND_A_DENTIST', 'Find a Dentist', 'Help Me Find a Dentist');
    openPage(texts.dentistLink);
  };
  return (
    <>
      <AppHeader title="dentalBenefits" />
      <Screen
        wide
        bottom={
          <>
            <AppText variant="note" centered>
              {texts.DentistCardDesc}
            </AppText>
            <AppButton title={texts.DentistCardCtaTitle} icon={Search} onPress={findDentist} />
          </>
        }
      >
        <AppText variant="title">{texts.title}</AppText>
        <AppText variant="lead">{texts.introduction}</AppText>
        <Columns>
          <ActionCard
            fillsRow
            icon={ShieldCheck}
            title={texts.DntlCardBenTitle}
            text={texts.DntlCardBenDesc}
            links={[
              { title: texts.DntlCardBenCtaTitleOne, onPress: openEvidence },
              { title: texts.DntlCardBenCtaTitleTwo, onPress: openPrices },
            ]}
          />
          {medicare && !isEgwp && !isMedRx && isIHD && claims ? (
            <ActionCard
              fillsRow
              icon={ReceiptText}
              title={texts.claimsTitle}
              text={texts.claimsText}
              links={[{ title: texts.claimsLink, onPress: () => openPage(claims) }]}
            />
          ) : null}
          <ActionCard fillsRow icon={Headset} title={texts.CustServInfoTitle}>
            <AppText>{`${texts.CustServOfficeHours}: ${texts.CustServTime}`}</AppText>
            <AppText>{`${texts.CustServPhone} ${texts.CustServPhoneNum}`}</AppText>
            <AppText>{`${texts.CustServTTY} ${texts.CustServTTYNum}`}</AppText>
          </ActionCard>
        </Columns>
        <Picture name="dentistAtDental" />
        <Questions
          title={texts.questionsTitle}
          questions={texts.questions}
          onTurn={(position, opens) => tell(opens ? `QUESTION_${position + 1}` : '')}
        />
        <AppButton kind="link" title={texts.CDTDisclaimerCTA2025} onPress={openDisclaimer} />
      </Screen>
    </>
  );
}
