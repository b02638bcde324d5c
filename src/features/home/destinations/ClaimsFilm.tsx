import CirclePlay from 'lucide-react-native/icons/circle-play';
import { useEffect } from 'react';
import { useSelector, useStore } from 'react-redux';
import { ActionCard } from '@/components/cards/ActionCard';
import { dashboard } from '@/member/dashboard';
import { getClaimsFilm } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { useTrackPress } from '@/member/useTrackPress';
import { NavigationService } from '@/navigation/NavigationService';

const { getClaimsSskyContentRequest } = dashboard.actions;

const PRESS = {
  capability: 'SUNDAYSKY',
  subCapability: 'CLAIMS_VIDEO',
  subSubCapability: 'CLAIMS_VIDEO_THUMBNAIL_CLICK',
};

/** A short video about the member's claims, if there is one. */
export function ClaimsFilm() {
  const { dispatch, getState } = useStore<object>();
  const { watchVideo } = useTexts('dashboard');
  const film = useSelector(getClaimsFilm);
  const trackPress = useTrackPress();
  useEffect(() => {
    if (!dashboard.read(getState()).claimsSskyContentSuccess)
      dispatch(getClaimsSskyContentRequest({ doctype: 'sundaySky', contentType: 'claims' }));
  }, [dispatch, getState]);
  if (!film?.header) return null;

  const play = () => {
    trackPress(PRESS, watchVideo, { link_type: 'medc button' });
    NavigationService.navigate('dedicatedVideoPage', {
      screen: 'claims',
      cta_location: 'Claims',
      showWebView: true,
    });
  };
  return <ActionCard icon={CirclePlay} title={film.header} links={[{ title: watchVideo, onPress: play }]} />;
}
