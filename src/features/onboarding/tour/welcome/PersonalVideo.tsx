import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Bubbles } from '@/components/buttons/Bubbles';
import { Card } from '@/components/cards/Card';
import { showAlert } from '@/components/feedback/showAlert';
import { ItemList } from '@/components/lists/ItemList';
import { AppText } from '@/components/text/AppText';
import type { VideoEvent } from '@/components/video/useVideo';
import { VideoFrame } from '@/components/video/VideoFrame';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import { colors } from '@/themes/colors';
import { entryOf, itemsOf, type TourPageProps } from '../content';
import { useTour } from '../useTour';
import { useVideoEvents } from './useVideoEvents';

/** A film that was made for the member, and what it tells for those who can't watch it now, or not hear it. */
export function PersonalVideo({ content }: TourPageProps) {
  const texts = useTexts('unBoxYourPlan');
  const { video } = useTour();
  const countEvent = useVideoEvents();
  useEffect(() => sendEvent('UBYP scenario', 'open SundySky video', 'user has opened SundySky video'), []);
  const follow = (event: VideoEvent) => {
    if (event.kind !== 'failed') return countEvent(event);
    showAlert({ title: texts.explorePlan, message: texts.videoFailed });
    video?.giveUp();
  };
  const { headerTitle, content: sentences } = entryOf(content, 'card_1');
  return (
    <>
      {video?.address ? (
        <VideoFrame address={video.address} title={texts.personalVideo} onEvent={follow} />
      ) : (
        <View style={styles.stage}>
          <Bubbles size={40} color={colors.white} />
        </View>
      )}
      {headerTitle ? (
        <Card>
          <AppText variant="heading">{headerTitle}</AppText>
          <ItemList>
            {itemsOf(sentences).map(({ text }) => (
              <AppText key={text}>{text}</AppText>
            ))}
          </ItemList>
        </Card>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  stage: {
    aspectRatio: 4 / 3,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.black,
  },
});
