import CirclePlay from 'lucide-react-native/icons/circle-play';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { AppText } from '@/components/text/AppText';
import { later } from '@/components/text/later';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import { urlConfig } from '@/services/urlConfig';
import { useNurseEvent } from '../nurseEvents';
import type { Story } from './programTexts';
import { useOneAtATime } from './useOneAtATime';

const VideoFrame = later(async () => ({
  default: (await import('@/components/video/VideoFrame')).VideoFrame,
}));

/** Members' stories about their nurses, one at a time. */
export function Stories({ stories }: { stories: readonly Story[] }) {
  const texts = useTexts('careManagement');
  const tell = useNurseEvent();
  const [isPlaying, setPlaying] = useState(false);
  const { item: story, place, pager } = useOneAtATime(stories, texts.storiesTitle, () => setPlaying(false));
  if (!story) return null;
  const play = () => {
    tell(`PLAY_VIDEO_${place + 1}`);
    sendEvent('CareManagement', 'opening video in full view', 'user is navigating to video');
    setPlaying(true);
  };
  return (
    <>
      <SectionHeading title={texts.storiesTitle} />
      <Card style={styles.story}>
        {isPlaying || story.image ? (
          <View style={styles.picture}>
            {isPlaying ? (
              <VideoFrame
                takesFocus
                address={`${urlConfig.sundaySkyUrl}/${encodeURIComponent(story.video)}.mp4`}
                title={story.title}
              />
            ) : (
              <Image
                source={{ uri: story.image }}
                resizeMode="cover"
                aria-hidden
                style={StyleSheet.absoluteFill}
              />
            )}
          </View>
        ) : null}
        <View>
          <AppText variant="bodyBold">{story.title}</AppText>
          <AppText>{story.message}</AppText>
        </View>
        {story.video && !isPlaying ? (
          <AppButton
            kind="link"
            icon={CirclePlay}
            title={texts.watchStory}
            label={`${texts.watchStory}: ${story.title}`}
            onPress={play}
          />
        ) : null}
        {pager}
      </Card>
    </>
  );
}

const styles = StyleSheet.create({
  story: { gap: 10 },
  picture: { width: '100%', maxWidth: 480, aspectRatio: 4 / 3, alignSelf: 'center' },
});
