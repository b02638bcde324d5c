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
  /** The task that ends with it. */
  comingFrom: Finished;
  title: string;
}

/** The end of a task: its own words, the other tasks, films, and the way home. Nothing leads back into what is over. */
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
