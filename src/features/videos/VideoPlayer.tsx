/*
 * Plays a video file on a page of its own, or shows a replacement if there is no address. The
 * outer component only makes that choice, and the inner one holds the hooks that affect the rest
 * of the app. Events from the frame are counted, and a failure also raises an alert, after which
 * the page stays until the member closes it.
 */
import X from 'lucide-react-native/icons/x';
import { useEffect } from 'react';
import { StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from '@/components/buttons/IconButton';
import { showAlert } from '@/components/feedback/showAlert';
import { NoAddress } from '@/components/outside/NoAddress';
import { FRAME_RATIO } from '@/components/video/FilmRoom';
import { VideoFrame } from '@/components/video/VideoFrame';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { letPhoneTurn } from '@/native/device/orientation';
import { NavigationService } from '@/navigation/NavigationService';
import { countedLanguage, sendScreenView } from '@/services/analytics';
import { useWithoutTabBar } from '@/session/useWithoutTabBar';
import { colors } from '@/themes/colors';
import { countVideo } from './countVideo';

interface VideoPlayerProps {
  /** The address of the video file. */
  address: string;
  /**
   * Also identifies the video in events, as there is no id here.
   */
  title: string;
  /** The place of the link that the member pressed, for events. */
  cta_location: string;
}

/** The button that closes the video must never cover it. */
const CLOSE_ROOM = 64;

/** A video that is the same for everybody. */
export default function VideoPlayer(film: VideoPlayerProps) {
  // Chosen before any hook runs, so that a link without an address neither affects the tab bar nor
  // logs a screen view.
  return film.address ? <FullScreenVideo {...film} /> : <NoAddress />;
}

/** Shows only the video and a button to close it. Phones can be turned for it. */
function FullScreenVideo({ address, title, cta_location }: VideoPlayerProps) {
  const texts = useTexts('videos');
  const { close } = useTexts('general');
  const page_language = countedLanguage(useLanguage());
  const insets = useSafeAreaInsets();
  // Changes when the phone is turned, which works out the room for the film again.
  const { height } = useWindowDimensions();
  // The height left for the film. In a window 400 high with insets of 0 and 21, that is 400 - 0 -
  // 21 - 64 = 315. Multiplied by the frame's ratio it limits the width, so that a wide window
  // doesn't make the film too high.
  const room = height - insets.top - insets.bottom - CLOSE_ROOM;
  useWithoutTabBar(true);
  // The arrow hands on what letPhoneTurn returns as the effect's cleanup. With braces around the
  // call it would be lost.
  useEffect(() => letPhoneTurn(), []);
  // The empty list keeps a turn of the phone, which draws the page again, from logging another
  // view.
  useEffect(() => sendScreenView('videoPlayer'), []);
  return (
    <View role="main" style={[styles.page, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
      <StatusBar barStyle="light-content" />
      <IconButton
        icon={X}
        label={close}
        color={colors.white}
        onPress={() => NavigationService.goBack()}
        style={styles.close}
      />
      <View style={[styles.film, { maxWidth: room * FRAME_RATIO }]}>
        <VideoFrame
          address={address}
          title={title}
          onEvent={event => {
            countVideo(event, { video_title: title, page_language, video_source: cta_location });
            if (event.kind === 'failed') showAlert({ title: texts.errorPageTitle });
          }}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.black },
  close: { alignSelf: 'flex-end', margin: 10, borderRadius: 22, backgroundColor: 'rgba(255, 255, 255, 0.2)' },
  film: { flex: 1, width: '100%', alignSelf: 'center', justifyContent: 'center' },
});
