/*
 * Plays the member's own benefits video. The video's data is asked for through useAnswer, a uuid
 * from the state names the file, and PageState shows the film or offers a retry. If the answer is
 * there but the uuid is missing, that counts as a failure too. Whether the header shows is kept in
 * the benefits state: full screen hides it, and leaving full screen or the page brings it back.
 */
import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { FilmRoom } from '@/components/video/FilmRoom';
import { VideoFrame } from '@/components/video/VideoFrame';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent, sendScreenView } from '@/services/analytics';
import { urlConfig } from '@/services/urlConfig';
import { benefitCalls } from '../calls';
import { getMemberUUID } from '../selectors';
import { benefits } from '../state';

/** A video about the member's own benefits. */
export default function BenefitsVideo() {
  const texts = useTexts('benefits');
  const { benefitsVideo } = useTexts('appNavigation');
  const { state, retry } = useAnswer(benefits, benefitCalls.getUserSundaySkyVideoUUID, {});
  const uuid = useSelector(getMemberUUID);
  const dispatch = useDispatch();
  const { showHeader } = useSelector(benefits.read);
  // Takes the opposite of what onFullScreen reports: when full screen begins, isFull is true and
  // this gets false.
  const show = (hasHeader: boolean) => dispatch(benefits.actions.changeShowHeader(hasHeader));
  // An effect event sees the latest show without being a dependency, so the effect below can keep
  // its empty list.
  const showAgain = useEffectEvent(() => void show(true));
  // Runs once when the screen mounts. If it ran again on a later render, the view would be counted
  // twice and the cleanup would bring back the header during the film.
  useEffect(() => {
    sendScreenView('benefits_video');
    sendEvent('dashboard scenario', 'open benefits video', 'user has opened benefits video');
    // Whoever leaves in full screen leaves the flag at false. It lives in the store and outlasts
    // this screen, so without this the next visit would start with no header.
    return () => showAgain();
  }, []);
  return (
    <>
      {showHeader ? <AppHeader title="benefitsVideo" /> : null}
      <Screen
        bottom={
          <AppButton
            kind="outlined"
            title={texts.goToBenefits}
            onPress={() => NavigationService.navigate('benefits')}
          />
        }
      >
        <PageState state={state === 'shown' && !uuid ? 'failed' : state} onRetry={retry}>
          <FilmRoom>
            <VideoFrame
              address={`${urlConfig.sundaySkyUrl}/${encodeURIComponent(uuid)}.mp4`}
              title={benefitsVideo}
              onFullScreen={isFull => show(!isFull)}
            />
          </FilmRoom>
          <AppText variant="title">{texts.videoTitle}</AppText>
          <AppText>{texts.videoDetail}</AppText>
        </PageState>
      </Screen>
    </>
  );
}
