/*
 * Explains that a video can't be shown and offers ways on: another try if the caller passes one,
 * the home page, and another film if there is one. The home button is the main one only when there
 * is nothing to try again.
 */
import { AppButton } from '@/components/buttons/AppButton';
import { Picture } from '@/components/cards/Picture';
import { AppText } from '@/components/text/AppText';
import { SundaySkyCommonLink } from '@/components/video/SundaySkyCommonLink';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { isTablet } from '@/themes/metrics';
import { filmOfId } from './films';
import { playInstead } from './playInstead';

interface SSKYVideoUnavailableProps {
  /** Other videos that the member can watch. */
  others?: readonly { videoId: string; header: string }[];
  /** Set if the video should have been available. */
  onRetry?: () => void;
}

/** Replaces a video that the member can't watch. */
export function SSKYVideoUnavailable({ others, onRetry }: SSKYVideoUnavailableProps) {
  const texts = useTexts('videos');
  const { tryAgain } = useTexts('general');
  // Only the first of the other films is offered. A missing or empty list leaves this undefined.
  const [next] = others ?? [];
  // Ids are matched by their beginning, so "2ACostSavingsEnglish" gives coverage1. Without a match
  // there is no link, and the picture appears on phones too.
  const film = next && filmOfId(next.videoId);
  return (
    <>
      {isTablet || !film ? <Picture name="messageInABottle" /> : null}
      <AppText variant="title">{texts.errorPageTitle}</AppText>
      <AppText>{texts.errorPageText}</AppText>
      {onRetry ? <AppButton title={tryAgain} onPress={onRetry} /> : null}
      <AppButton
        kind={onRetry ? 'outlined' : 'main'}
        title={texts.errorPageCTA}
        onPress={() => NavigationService.navigate('home')}
      />
      {film ? (
        <>
          <AppText variant="heading">{texts.errorPageOtherVidoes}</AppText>
          <SundaySkyCommonLink title={next.header} onPress={() => playInstead(film, 'deeplink')} />
        </>
      ) : null}
    </>
  );
}
