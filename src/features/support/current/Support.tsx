import { useEffect } from 'react';
import { View } from 'react-native';
import { AppHeader } from '@/components/page/AppHeader';
import { Columns } from '@/components/page/Columns';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { sendScreenView } from '@/services/analytics';
import { isPellar } from '@/themes/brand';
import { LookingForPlan } from './LookingForPlan';
import { PlanningCenter } from './PlanningCenter';
import { SundaySkyLink } from './SundaySkyLink';
import { WaysToConnect } from './WaysToConnect';

/** Who helps, and how to reach them. */
export default function Support() {
  const texts = useTexts('support');
  useEffect(() => sendScreenView('Support'), []);
  return (
    <>
      {isPellar ? <AppHeader text="" hideMenu /> : null}
      <Screen headerless={!isPellar} wide>
        <View>
          <AppText variant="title">{texts.title}</AppText>
          <AppText>{texts.titleDescription}</AppText>
        </View>
        <PlanningCenter />
        <Columns>
          <LookingForPlan />
          <WaysToConnect />
        </Columns>
        <SundaySkyLink />
      </Screen>
    </>
  );
}
