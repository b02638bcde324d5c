import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppHeader } from '@/components/page/AppHeader';
import { Columns } from '@/components/page/Columns';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { PlanningCenterCard } from '@/features/ageIn/parts';
import { capital } from '@/format/capital';
import { getMemberInfo } from '@/member/memberInfo';
import { useAnswer } from '@/module/useAnswer';
import { useModule } from '@/navigation/useModule';
import { sendScreenView } from '@/services/analytics';
import { login } from '@/session/login';
import { fill } from '@/texts/fill';
import { careLaunchpad } from '../state';
import { useCareEvents } from '../useCareEvents';
import { useCareStart } from '../useCareStart';
import { useCareTexts } from '../useCareTexts';
import { Medicines } from './Medicines';
import { MoreCare } from './MoreCare';
import { NextTasks } from './NextTasks';
import { Nurse } from './Nurse';
import { Programs } from './Programs';
import { Readings } from './Readings';
import { RewardsSoFar } from './RewardsSoFar';

/** Whoever holds the phone, also while they act for somebody else. */
const getFirstName = (root: object) =>
  login.read(root).userInterstitialSuccess?.partyInfo?.firstName || getMemberInfo(root)?.firstName;

/** What is next for the member’s health. */
export default function CareLaunchpad() {
  const texts = useCareTexts();
  const { pop } = useModule();
  const tell = useCareEvents('MY_HEALTH_CENTER');
  const { state, retry } = useCareStart();
  const name = capital(useSelector(getFirstName)?.toLowerCase());
  useEffect(() => sendScreenView('Zu Rorede Daruda'), []);
  const goBack = () => {
    tell('DASHBOARD');
    pop();
  };
  return (
    <>
      <AppHeader hideMenu text={texts.healthCenterTitle} onBack={goBack} />
      <Screen wide>
        <View>
          <AppText variant="title">
            {name ? fill(texts.clpGreeting, { name }) : texts.clpStaticHeader}
          </AppText>
          <AppText>{texts.clpStaticSubHeader}</AppText>
        </View>
        <PageState state={state} onRetry={retry}>
          <Columns>
            <NextTasks />
            <View style={styles.aside}>
              <Nurse />
              <RewardsSoFar />
              <Readings />
              <Medicines />
            </View>
          </Columns>
          <Programs />
          <PlanningCenter />
          <MoreCare />
          <View>
            <AppText variant="bodyBold">{texts.footerTitle}</AppText>
            <AppText variant="note">{texts.footerBody}</AppText>
          </View>
        </PageState>
      </Screen>
    </>
  );
}

function PlanningCenter() {
  const { answer } = useAnswer(careLaunchpad, careLaunchpad.calls.getHealthCenterAgeInContent, {
    doctype: 'carousalCard',
    contentType: 'medicareagein',
  });
  return (
    <PlanningCenterCard
      data={answer?.data?.at(-1)?.body?.child}
      page={{ capability: 'GET_CARE', subCapability: 'My_Health_Center' }}
      type="get care dashboard"
    />
  );
}

const styles = StyleSheet.create({ aside: { gap: 15 } });
