import { useSelector } from 'react-redux';
import { choiceCalls } from '@/care/calls/choiceCalls';
import { PlaceLine } from '@/care/place/PlaceLine';
import { useFindCareStart } from '@/care/search/useFindCareStart';
import { getTriageCategoryType } from '@/care/selectors';
import { myCareTeam } from '@/care/state';
import { WhoNeedsCare } from '@/care/WhoNeedsCare';
import { AppButton } from '@/components/buttons/AppButton';
import { CheckBox } from '@/components/form/CheckBox';
import { EmergencyCard } from '@/components/outside/EmergencyCard';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useAnswer } from '@/module/useAnswer';
import type { CareScreens } from '@/navigation/screenTables';
import { useKeptState, useModule } from '@/navigation/useModule';
import { CareLines } from './CareLines';
import { useTriageEvent } from './useTriageEvent';

const KIND = 'behavioralHealth';

/** The start page for links from care programs to mental health care: who needs it, and where. */
export default function BehavioralHealth() {
  const texts = useTexts('behavioralhealth');
  const { btnContinue, serviceMissing } = useTexts('providerSearch');
  const [isVCO, setVCO] = useKeptState('isVCO', false);
  const report = useTriageEvent();
  const { navigate } = useModule<CareScreens>();
  const language = useLanguage().toUpperCase();
  useFindCareStart();
  const { state, retry } = useAnswer(
    myCareTeam,
    choiceCalls.getQuickLinkCode,
    { language },
    { takesHeld: true },
  );
  const kind = useSelector(getTriageCategoryType).find(
    ({ triageCategoryType }) => triageCategoryType === KIND,
  );
  /** Some plans pay for no mental health care. */
  const offer = state === 'shown' && !kind ? 'empty' : state;
  const goOn = () => {
    report('CONTINUE');
    navigate('behavioralHealthDetail', {
      title: KIND,
      categories: kind?.triageCategories,
      parentCode: kind?.categoryCode ?? kind?.displayCode,
      isVCO,
    });
  };
  const changeVCO = (isWanted: boolean) => {
    report('VIRTUAL_PROVIDERS');
    setVCO(isWanted);
  };
  return (
    <>
      <AppHeader title="findCare" />
      <Screen bottom={offer === 'shown' ? <AppButton title={btnContinue} onPress={goOn} /> : null}>
        <EmergencyCard />
        <AppText variant="title">{texts.bhTriageStep1Title}</AppText>
        <AppText>{texts.bhTriageStep1SubTitle1}</AppText>
        <CareLines />
        <PageState state={offer} title={serviceMissing} onRetry={retry}>
          <WhoNeedsCare onChoose={() => report('MEMBER_NAME')} />
          <PlaceLine isNeeded onNamed={() => report('LOCATION')} />
          <CheckBox isChecked={isVCO} onChange={changeVCO}>
            {texts.bhTriageStep1ProviderCheck}
          </CheckBox>
        </PageState>
      </Screen>
    </>
  );
}
