/*
 * Asks the care launchpad for video records in the member's language and lists those it knows as
 * rows that open a video page. The request is a hook apart from the component, so a page can wait
 * for the answer first and then hand it to the component as props. Each record is matched to an
 * entry of a fixed table, which supplies the screen and the log names, while the record itself
 * supplies its title and its place in the order.
 */
import CirclePlay from 'lucide-react-native/icons/circle-play';
import { View } from 'react-native';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { AppText } from '@/components/text/AppText';
import { useLanguage } from '@/member/useLanguage';
import { useTrackPress } from '@/member/useTrackPress';
import { useAnswer } from '@/module/useAnswer';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/services/analytics';
import { careLaunchpad } from '../state';
import { useCareTexts } from '../useCareTexts';

/**
 * `part` is searched for inside a record's id, and the first match wins. An id such as
 * 'x/maternity' gives the second entry.
 */
const FILMS = [
  {
    part: 'preventative-vs-diagnostics',
    screen: 'preventiveVsDiagnostic',
    event: 'PREVENTIVE_DIAGNOSTIC_VIDEO',
    name: '4PreventiveVsDiagnostic',
  },
  { part: 'maternity', screen: 'maternity', event: 'MATERNITY_VIDEO', name: '5Maternity' },
] as const;

const PRESSED = 'HEALTH_WELLNESS_THUMBNAIL_CLICK';

export const useChosenFilms = () =>
  useAnswer(careLaunchpad, careLaunchpad.calls.getStickyContent, {
    doctype: 'jsonObjectPzn',
    locale: useLanguage(),
    contentPath: 'commercial/my-health-center/health-and-wellness/sundaysky/',
  });

/** Short videos that the plan's editors have chosen for the member. */
export function Films({ answer }: ReturnType<typeof useChosenFilms>) {
  const texts = useCareTexts();
  const language = useLanguage();
  const trackPress = useTrackPress();
  // Leaves out videos that this version of the app doesn't know.
  const films = (answer?.data ?? [])
    .flatMap(({ id = '', ordinal = 0, body }) => {
      // The default covers a missing id but not a null one, so `?.` is needed too. Either way
      // nothing matches and the record is dropped.
      const film = FILMS.find(({ part }) => id?.includes(part));
      return film ? [{ ...film, ordinal, body }] : [];
    })
    .sort((one, other) => one.ordinal - other.ordinal);
  if (!films.length) return null;
  // A single film brings its own heading and note. With two or more, or if that text is empty, the
  // general texts are used.
  const only = films.length === 1 ? films[0]?.body : undefined;
  const play = ({ screen, event, name }: (typeof FILMS)[number]) => {
    trackPress({ capability: 'SUNDAYSKY', subCapability: event, subSubCapability: PRESSED }, PRESSED, {
      link_type: 'medc button',
    });
    // Gives '5MaternityEnglish' for 'en' and '5MaternitySpanish' for every other language.
    sendEvent('cta_click', {
      cta_name: `${name}${language === 'en' ? 'English' : 'Spanish'}`,
      cta_location: 'healthAndWellness',
    });
    NavigationService.navigate('dedicatedVideoPage', {
      screen,
      cta_location: 'healthAndWellness',
      showWebView: true,
    });
  };
  return (
    <View style={{ gap: 10 }}>
      <SectionHeading title={only?.sectionTitle || texts.healthAndWellnessVideosTitle} />
      <AppText variant="note">{only?.sectionContent || texts.healthAndWellnessVideosContent}</AppText>
      <RowCard>
        {films.map(film => (
          <LinkRow
            key={film.screen}
            icon={CirclePlay}
            title={film.body?.videoThumbnailTxt ?? ''}
            onPress={() => play(film)}
          />
        ))}
      </RowCard>
    </View>
  );
}
