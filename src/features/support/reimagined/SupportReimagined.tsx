import CircleCheck from 'lucide-react-native/icons/circle-check';
import HeartHandshake from 'lucide-react-native/icons/heart-handshake';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { ActionCard } from '@/components/cards/ActionCard';
import { EmergencyCard } from '@/components/outside/EmergencyCard';
import { LookingForPlan } from '@/components/outside/LookingForPlan';
import { openWebPage } from '@/components/outside/openWebPage';
import { Columns } from '@/components/page/Columns';
import { Screen } from '@/components/page/Screen';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { sendScreenView } from '@/services/analytics';
import { PlanningCenter } from '../current/PlanningCenter';
import { SundaySkyLink } from '../current/SundaySkyLink';
import { SupportHeader } from '../current/SupportHeader';
import { WaysToConnect } from '../current/WaysToConnect';
import { Chatbot } from './Chatbot';

/** The support page of the previous generation, which has more cards. Only links open it. */
export default function SupportReimagined() {
  const texts = useTexts('support');
  const { medicare, isMedSupp, isMPPorASOGroup } = useSelector(getMemberContractPlanName);
  useEffect(() => sendScreenView('Support'), []);
  return (
    <Screen headerless wide>
      <EmergencyCard hasNurse />
      <SupportHeader />
      <WaysToConnect takesReports={false} />
      {medicare && !isMedSupp ? (
        <ActionCard
          icon={HeartHandshake}
          title={texts.medicaidTitle}
          text={texts.medicaidDescription}
          links={[{ title: texts.medicaidButton, onPress: () => openWebPage(texts.medicaidLink) }]}
        />
      ) : null}
      <PlanningCenter />
      <Columns>
        <LookingForPlan isAside />
        {isMPPorASOGroup || isMedSupp ? null : <Chatbot />}
        <ActionCard
          icon={CircleCheck}
          title={texts.importTitle}
          text={texts.importDescription}
          links={[
            {
              title: texts.importButton,
              onPress: () =>
                NavigationService.navigate('feedbackTool', { screen: 'verifyScreenshot', imageData: '' }),
            },
          ]}
        />
      </Columns>
      <SundaySkyLink forEverybody />
    </Screen>
  );
}
