/*
 * Loads the member's earlier quiz answers and hands over to the questions once they are there.
 * Until then, or if loading fails, it shows the page state under its own header.
 */
import { useEffect } from 'react';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { useAnswer } from '@/module/useAnswer';
import { sendScreenView } from '@/services/analytics';
import { AgentConsultation } from '../AgentConsultation';
import { ageInModule } from '../state';
import { choicesIn } from './choices';
import { Questions } from './Questions';

/** The four questions that personalise the checklist, with the member's earlier answers filled in. */
export default function AgeInQuiz() {
  const { state, answer, retry } = useAnswer(ageInModule, ageInModule.calls.getQuizInfo, {});
  // The empty list makes this run on mount, so the view isn't sent again when loading ends or is
  // retried.
  useEffect(() => sendScreenView('Medicare Planning Center | Quiz'), []);
  // `Questions` isn't mounted before the answer is there, so its first render already has the
  // saved choices.
  if (state === 'shown') return <Questions saved={choicesIn(answer)} />;
  return (
    <>
      <AppHeader title="ageInHub" />
      <Screen>
        <PageState state={state} onRetry={retry} />
        {state === 'loading' ? null : <AgentConsultation subCapability="MEDICARE_QUIZ" type="age-in quiz" />}
      </Screen>
    </>
  );
}
