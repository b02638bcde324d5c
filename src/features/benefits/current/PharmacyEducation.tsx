import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import ClipboardList from 'lucide-react-native/icons/clipboard-list';
import HeartHandshake from 'lucide-react-native/icons/heart-handshake';
import Mail from 'lucide-react-native/icons/mail';
import Pill from 'lucide-react-native/icons/pill';
import Store from 'lucide-react-native/icons/store';
import Syringe from 'lucide-react-native/icons/syringe';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { LinkRow } from '@/components/buttons/LinkRow';
import { ActionCard } from '@/components/cards/ActionCard';
import { RowCard } from '@/components/cards/Card';
import { Picture } from '@/components/cards/Picture';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { PhoneText } from '@/components/outside/PhoneText';
import { AppHeader } from '@/components/page/AppHeader';
import { Columns } from '@/components/page/Columns';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { getOrvStatus } from '@/member/plan/contracts';
import { getPlanKind } from '@/member/plan/memberFlags';
import { mayOnlyLook } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { useTrackPress } from '@/member/useTrackPress';
import { NavigationService } from '@/navigation/NavigationService';
import { useModule } from '@/navigation/useModule';
import type { Explained } from '@/texts/education';
import { MedicationQuestions } from '../education/MedicationQuestions';
import { openPage } from '../openPage';
import type { layouts } from '../screens';

/** The ways to get medicine, in the same order as the texts. */
const DELIVERIES = [
  { icon: Store, event: 'FIND_A_PHARMACY' },
  { icon: Mail, event: 'ORDER_BY_MAIL' },
  { icon: Syringe, event: 'SPECIALTY_PHARMACIES' },
];

/** Explains how medicines are covered, how to get them, and how to pay less. */
export default function PharmacyEducation() {
  const texts = useTexts('pharmacyEducation');
  const { navigate } = useModule<typeof layouts.frognew>();
  const trackPress = useTrackPress();
  const isMedicareMember = useSelector(getOrvStatus);
  const isSupplement = useSelector(getPlanKind) === 'supplement';
  // Otherwise, helpers could order something on the partner's pages.
  const mayOrder = !useSelector(mayOnlyLook);

  const following = (subSubCapability: string, title: string, open: () => void) => ({
    title,
    onPress: () => {
      const press = { capability: 'GET_CARE', subCapability: 'PHARMACY_RESOURCES', subSubCapability };
      trackPress(press, title, { link_type: 'medc button' });
      open();
    },
  });
  /** Opens a page of the pharmacy partner. */
  const leaving = (event: string, title: string, link: string) =>
    following(event, title, () => navigate('Disclaimer', { link }));

  const stages = (told: readonly Explained[]) => (
    <>
      <SectionHeading title={texts.stagesTitle} />
      {told.map(({ title, text }) => (
        <View key={title}>
          <AppText variant="bodyBold">{title}</AppText>
          <PhoneText>{text}</PhoneText>
        </View>
      ))}
    </>
  );
  if (isSupplement)
    return (
      <>
        <AppHeader title="benefits" />
        <Screen>
          <AppText variant="title">{texts.title}</AppText>
          {stages(texts.stagesSupplement)}
        </Screen>
      </>
    );

  const first = isMedicareMember
    ? following('SEE_MY_DRUG_LIST', texts.drugList, () =>
        NavigationService.navigate('documentsAndForms', { tab: 'documents', searchText: texts.drugListName }),
      )
    : leaving('PRESCRIPTION_INFORMATION', texts.prescriptions, texts.prescriptionsLink);
  const second = isMedicareMember
    ? following('SEE_FAQS', texts.questions, () => openPage(texts.questionsLink))
    : following('DRUG_FORMULARY', texts.drugList, () => openPage(texts.drugListLink));
  return (
    <>
      <AppHeader title="benefits" />
      <Screen wide>
        <AppText variant="title">{texts.title}</AppText>
        <AppText variant="lead">{texts.introduction}</AppText>
        <RowCard>
          {isMedicareMember || mayOrder ? (
            <LinkRow icon={isMedicareMember ? ClipboardList : Pill} {...first} />
          ) : null}
          <LinkRow icon={isMedicareMember ? CircleQuestionMark : ClipboardList} {...second} />
        </RowCard>

        {stages(isMedicareMember ? texts.stagesMedicare : texts.stages)}

        <SectionHeading title={texts.deliveryTitle} />
        <Columns>
          {texts.deliveries.map(({ title, text, link }, position) => {
            const { icon = Pill, event = '' } = DELIVERIES[position] ?? {};
            const isOffered = mayOrder || event !== 'ORDER_BY_MAIL';
            const address = isOffered && texts.deliveryLinks[position];
            return (
              <ActionCard
                key={title}
                fillsRow
                icon={icon}
                title={title}
                text={text}
                links={address ? [leaving(event, link, address)] : []}
              />
            );
          })}
          <ActionCard
            fillsRow
            icon={HeartHandshake}
            title={texts.helpTitle}
            text={texts.helpDescription}
            links={[following('GET_EDUCATED_MED_AHERENCE', texts.helpButton, () => openPage(texts.helpLink))]}
          />
        </Columns>
        {isMedicareMember ? <MedicationQuestions /> : null}
        <Picture name="dentalWomanTakingAtPharamacy" />

        <SectionHeading title={texts.footerTitle} />
        <AppText variant="note">{texts.footerDescription}</AppText>
        <RowCard>
          <LinkRow {...leaving('COMPARE_PRICES', texts.priceCheck, texts.priceCheckLink)} />
          {mayOrder ? <LinkRow {...leaving('ORDER_REFILL', texts.refills, texts.refillsLink)} /> : null}
        </RowCard>
      </Screen>
    </>
  );
}
