/*
 * Shows the plan videos that the editors have published for the end of a task, under their
 * optional heading. The content is requested in the member's language, mapSSKYData picks the
 * heading and the sorted videos from it, and each remaining video becomes a card. Pressing one
 * looks up its names by id, logs the press and then opens the video page. Nothing is rendered
 * until there is at least one video to show.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { RowCard } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { SundaySkyCommonLink } from '@/components/video/SundaySkyCommonLink';
import { useLanguage } from '@/member/useLanguage';
import { useTrackPress } from '@/member/useTrackPress';
import { useAnswer } from '@/module/useAnswer';
import { NavigationService } from '@/navigation/NavigationService';
import type { SummaryItem } from '@/services/member/onboarding';
import { Images } from '@/themes/Images';
import { areFilmsHidden } from '../selectors';
import { unboxYourPlan } from '../state';
import { mapSSKYData, videoKindOf } from './videos';

/** The names in the log for the pages with these videos. */
const PAGES = { ubypAllSetPage: 'ALL_SET', ubypSummaryPage: 'SUMMARY_PAGE' };

/** Personal videos about the plan. Each opens a page that also has the content as text. */
export function SSKYVideos({ location }: { location: keyof typeof PAGES }) {
  const locale = useLanguage();
  const trackPress = useTrackPress();
  const areHidden = useSelector(areFilmsHidden);
  const { answer } = useAnswer(unboxYourPlan, unboxYourPlan.calls.getQuestionaryContentReq, {
    contentPath: 'ubyp/ubyp-complete/all_set_pg_1',
    doctype: 'jsonObjectPzn',
    locale,
  });
  // Before an answer arrives, the empty list gives no videos, so the section stays absent without
  // a loading state of its own.
  const { header, subHeader, videos } = mapSSKYData((answer?.data ?? []) as SummaryItem[]);
  // Just an explicit false hides a video. One whose visible is left out is shown.
  const shown = videos.filter(({ visible }) => visible !== false);
  // This also drops the heading, which would otherwise stand above an empty card. The return has
  // to stay below the hooks, since their order must be the same in every render.
  if (areHidden || !shown.length) return null;

  const play = (id: string) => {
    // The kind is found by a word inside the id. An id containing "cost_savings" gives the screen
    // "coverage1" and the event "VIDEO_2A_THUMBNAIL_CLICK".
    const { event, name, screen } = videoKindOf(id);
    trackPress({ capability: 'UBYP', subCapability: PAGES[location], subSubCapability: event }, name, {
      link_type: 'medc button',
      medc_platform: 'digital',
    });
    // The page receives the location as cta_location in its raw form, such as "ubypSummaryPage",
    // while the log above gets the mapped "SUMMARY_PAGE".
    NavigationService.navigate('dedicatedVideoPage', { screen, cta_location: location, showWebView: true });
  };
  return (
    <>
      {header ? (
        <AppText variant="heading" centered>
          {header}
        </AppText>
      ) : null}
      {subHeader ? (
        <AppText variant="note" centered>
          {subHeader}
        </AppText>
      ) : null}
      <RowCard>
        {shown.map(({ id, content = '' }) => (
          <View key={id} style={styles.row}>
            <SundaySkyCommonLink
              title={content}
              image={Images[videoKindOf(id).thumbnail]}
              onPress={() => play(id)}
              embedded
            />
          </View>
        ))}
      </RowCard>
    </>
  );
}

const styles = StyleSheet.create({ row: { justifyContent: 'center', minHeight: 116, paddingVertical: 12 } });
