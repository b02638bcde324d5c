import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmergencyCard } from '@/components/outside/EmergencyCard';
import { LookingForPlan } from '@/components/outside/LookingForPlan';
import { AppHeader } from '@/components/page/AppHeader';
import { Columns } from '@/components/page/Columns';
import { Screen } from '@/components/page/Screen';
import { sendScreenView } from '@/services/analytics';
import { isPellar } from '@/themes/brand';
import { PlanningCenter } from './PlanningCenter';
import { SundaySkyLink } from './SundaySkyLink';
import { SupportHeader } from './SupportHeader';
import { WaysToConnect } from './WaysToConnect';

/** The support page, with all ways to get help. */
export default function Support() {
  useEffect(() => sendScreenView('Support'), []);
  return (
    <>
      {isPellar ? <AppHeader text="" hideMenu /> : null}
      <Screen headerless={!isPellar} wide>
        <EmergencyCard hasNurse />
        <SupportHeader />
        <Columns>
          <WaysToConnect />
          <View style={styles.offers}>
            <PlanningCenter />
            <LookingForPlan isAside />
          </View>
        </Columns>
        <SundaySkyLink />
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({ offers: { gap: 15 } });
