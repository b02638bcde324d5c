import type { PropsWithChildren } from 'react';
import { AppButton } from '@/components/buttons/AppButton';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { Finished } from '../useHandOffs';
import { OtherTasks } from './OtherTasks';
import { SSKYVideos } from './SSKYVideos';
import { useEnding } from './useEnding';

interface SummaryPageProps extends PropsWithChildren {
  /** The task that this page completes. */
  comingFrom: Finished;
  title: string;
}

/**
 * The last page of a task, with its own content, the other tasks, videos, and a button to the home. The way back
 * doesn't lead into the completed task.
 */
export function SummaryPage({ comingFrom, title, children }: SummaryPageProps) {
  const { backToHome } = useTexts('unBoxYourPlan');
  const goHome = useEnding(comingFrom);
  return (
    <>
      <AppHeader title="unboxYourPlan" hideBack hideMenu />
      <Screen bottom={<AppButton title={backToHome} onPress={goHome} />}>
        <AppText variant="title">{title}</AppText>
        {children}
        <OtherTasks comingFrom={comingFrom} />
        <SSKYVideos location={comingFrom === 'accountSetup' ? 'ubypSummaryPage' : 'ubypAllSetPage'} />
      </Screen>
    </>
  );
}
