import CirclePlay from 'lucide-react-native/icons/circle-play';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ActionCard } from '@/components/cards/ActionCard';
import { useGoToPage } from '@/links/useGoToPage';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/services/analytics';
import { getFilms } from '../partContents';
import { useHomeEvents } from '../useHomeEvents';

/** Short videos made for this member. */
export function Films() {
  const { watchVideo } = useTexts('dashboard');
  const films = useSelector(getFilms);
  const language = useLanguage();
  const goToPage = useGoToPage();
  const { tell } = useHomeEvents();

  const showSiteOfService = () => {
    tell({
      capability: 'SUNDAYSKY',
      subCapability: 'SITE_OF_SERVICE_VIDEO',
      subSubCapability: 'DASHBOARD_THUMBNAIL_CLICK',
    });
    sendEvent('cta_click', {
      cta_name: `3SiteOfService${language === 'en' ? 'English' : 'Spanish'}`,
      cta_location: 'dashboard',
    });
    NavigationService.navigate('dedicatedVideoPage', {
      screen: 'siteOfService',
      cta_location: 'Dashboard',
      showWebView: true,
    });
  };
  const play = (name?: string) =>
    name === 'siteOfService' ? showSiteOfService() : goToPage({ on: 'onboardingVideo' });
  return (
    <View style={styles.films}>
      {films.map(({ name, header = '' }) => (
        <ActionCard
          fillsRow
          key={name}
          icon={CirclePlay}
          title={header}
          links={[{ title: watchVideo, onPress: () => play(name) }]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ films: { flexGrow: 1, gap: 15 } });
