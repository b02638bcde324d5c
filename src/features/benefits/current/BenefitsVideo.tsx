import { useEffect } from 'react';
import { AppButton } from '@/components/buttons/AppButton';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { VideoFrame } from '@/components/video/VideoFrame';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent, sendScreenView } from '@/services/analytics';
import { urlConfig } from '@/services/urlConfig';
import { benefitCalls } from '../calls';
import { benefits } from '../state';

/** A video about the member's own benefits. */
export default function BenefitsVideo() {
  const texts = useTexts('benefits');
  const { benefitsVideo } = useTexts('appNavigation');
  const { state, answer, retry } = useAnswer(benefits, benefitCalls.getUserSundaySkyVideoUUID, {});
  useEffect(() => {
    sendScreenView('benefits_video');
    sendEvent('dashboard scenario', 'open benefits video', 'user has opened benefits video');
  }, []);
  return (
    <>
      <AppHeader title="benefitsVideo" />
      <Screen
        bottom={
          <AppButton
            kind="outlined"
            title={texts.goToBenefits}
            onPress={() => NavigationService.navigate('benefits')}
          />
        }
      >
        <PageState state={state === 'shown' && !answer?.uuid ? 'failed' : state} onRetry={retry}>
          <VideoFrame
            address={`${urlConfig.sundaySkyUrl}/${encodeURIComponent(answer?.uuid ?? '')}.mp4`}
            title={benefitsVideo}
          />
          <AppText variant="title">{texts.videoTitle}</AppText>
          <AppText>{texts.videoDetail}</AppText>
        </PageState>
      </Screen>
    </>
  );
}
