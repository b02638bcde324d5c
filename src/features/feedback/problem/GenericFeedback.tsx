/*
 * Previews a captured screenshot and asks whether it should go with a problem report. Both buttons
 * return to the same form, and the answer travels only as the presence or absence of the `picture`
 * parameter. Nothing is uploaded here: the form receives the image and sends it together with the
 * report.
 */
import { Image, StyleSheet, useWindowDimensions } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { RecordingMark } from '@/components/text/RecordingMark';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import { colors } from '@/themes/colors';
import type { layouts } from '../screens';

/** Large enough to recognise the content. */
const SMALLEST = 360;

/** Shows members the screenshot before it is sent, and lets them leave it out. */
export default function GenericFeedback({ imageData }: { imageData: string }) {
  const texts = useTexts('feedback');
  const { returnTo } = useModule<typeof layouts.digital>();
  // These give the preview the proportions of the window, so that the screenshot fills its frame.
  // The height is half the window's, but at least 360: a window of 400 by 800 gives a frame of 200
  // by 400, while one of 360 by 640 gets a height of 360 instead of 320.
  const { width, height } = useWindowDimensions();
  return (
    <>
      <AppHeader text={texts.header} />
      <Screen
        bottom={
          <>
            <AppButton
              title={texts.usePicture}
              onPress={() => returnTo('genericFeedback', { picture: imageData })}
            />
            <AppButton
              kind="outlined"
              title={texts.noPicture}
              onPress={() => returnTo('genericFeedback', {})}
            />
          </>
        }
      >
        <AppText variant="title">{texts.pictureTitle}</AppText>
        <AppText>{texts.pictureNote}</AppText>
        <RecordingMark
          as="leftOut"
          style={[styles.frame, { height: Math.max(SMALLEST, height / 2), aspectRatio: width / height }]}
        >
          <Image
            source={{ uri: imageData }}
            resizeMode="contain"
            accessible
            role="img"
            aria-label={texts.pictureName}
            style={styles.picture}
          />
        </RecordingMark>
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignSelf: 'center',
    maxWidth: '100%',
    borderWidth: 1,
    borderColor: colors.listSeparatorPrimary,
  },
  picture: { flex: 1 },
});
