import Briefcase from 'lucide-react-native/icons/briefcase';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { ActionCard } from '@/components/cards/ActionCard';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { getMedicareStatus } from '@/member/memberFlags';
import { useTexts } from '@/member/texts';
import { sendScreenView } from '@/services/analytics';
import { AgentConsultation } from '../AgentConsultation';
import { Deadline } from './Deadline';
import { EditorsBlocks } from './EditorsBlocks';
import { QuizEntry } from './QuizEntry';

/** The planning center: until when to sign up, what happens when, and who helps. */
export default function AgeInStartup() {
  const texts = useTexts('ageInData');
  const hasMedicare = useSelector(getMedicareStatus);
  useEffect(() => sendScreenView('Medicare Planning Center'), []);
  return (
    <>
      <AppHeader title="ageInHub" />
      <Screen bottom={hasMedicare ? null : <QuizEntry />}>
        <Deadline />
        {hasMedicare ? null : (
          <>
            <EditorsBlocks />
            <ActionCard icon={Briefcase} title={texts.workTitle} text={texts.workText} />
          </>
        )}
        <AgentConsultation subCapability="MEDICARE_PLANNING_CENTER" type="age-in hub" />
      </Screen>
    </>
  );
}
