/*
 * Draws the tour's first page for members with a personal video: the film, and below it the
 * editors' words. The film's events all arrive in one handler, which counts them, except for a
 * failure, which ends the video. Until the address is known, an empty stage keeps the film's
 * place.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Card } from '@/components/cards/Card';
import { showAlert } from '@/components/feedback/showAlert';
import { ItemList } from '@/components/lists/ItemList';
import { PhoneText } from '@/components/outside/PhoneText';
import { AppText } from '@/components/text/AppText';
import { FilmRoom } from '@/components/video/FilmRoom';
import type { VideoEvent } from '@/components/video/useVideo';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import { entryOf, itemsOf, type TourPageProps } from '../content';
import { useTour } from '../useTour';
import { EmptyStage, Film } from './Film';
import { useVideoEvents } from './useVideoEvents';

/** A personal video, with a transcript for members who can't watch or hear it. */
export function PersonalVideo({ content }: TourPageProps) {
  const texts = useTexts('unBoxYourPlan');
  const { video } = useTour();
  const countEvent = useVideoEvents();
  // The empty list logs the opening once each time the page is mounted, not on each render.
  useEffect(() => sendEvent('UBYP scenario', 'open SundySky video', 'user has opened SundySky video'), []);
  const follow = (event: VideoEvent) => {
    if (event.kind !== 'failed') return countEvent(event);
    showAlert({ title: texts.explorePlan, message: texts.videoFailed });
    // From now on `useWelcomeVideo` returns undefined, so the introduction replaces this page. The
    // alert tells the member why.
    video?.giveUp();
  };
  // The heading decides about the whole transcript: without it, the sentences aren't shown either.
  const { headerTitle, content: sentences } = entryOf(content, 'card_1');
  return (
    <>
      <FilmRoom>
        {video?.address ? (
          <Film address={video.address} title={texts.personalVideo} onEvent={follow} />
        ) : (
          <EmptyStage />
        )}
      </FilmRoom>
      {headerTitle ? (
        <Card style={styles.words}>
          <AppText variant="heading">{headerTitle}</AppText>
          <ItemList>
            {itemsOf(sentences).map(({ text }) => (
              <PhoneText key={text}>{text ?? ''}</PhoneText>
            ))}
          </ItemList>
        </Card>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  words: { gap: 8 },
});
