/*
 * Lists the films with a link to the player and a transcript that can be unfolded. The place of a
 * film ties everything together: it picks the title, address and transcript from the texts and
 * forms the code in the log.
 */
import { Card } from '@/components/cards/Card';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { ItemList } from '@/components/lists/ItemList';
import { AppText } from '@/components/text/AppText';
import { SundaySkyCommonLink } from '@/components/video/SundaySkyCommonLink';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import type { AgeInRule } from '@/services/member/ageIn';
import { FILM_PLACES } from '@/texts/ageInEducation';
import { useRecordStep } from '../useRecordStep';
import { allowedIn } from './sections';

/** Videos about Medicare, with transcripts for members who can't watch or hear them. */
export function MedicareVideos({ rules }: { rules: readonly AgeInRule[] }) {
  const texts = useTexts('ageInData');
  const { inWords } = useTexts('videos');
  const record = useRecordStep('MEDICARE_VIDEOS');
  // The heading and the list have separate rules, so either can be shown without the other. A key
  // that the plan doesn't mention counts as hidden.
  const isAllowed = allowedIn(rules, 'videos');
  // For place 1 this logs "VIDEO_1" and opens `video_link1` under `video_title1`, so a new place
  // needs all its texts.
  const play = (place: (typeof FILM_PLACES)[number]) => {
    record(`VIDEO_${place}`);
    NavigationService.navigate('videoPlayer', {
      address: texts[`video_link${place}`],
      title: texts[`video_title${place}`],
      cta_location: 'age-in education',
    });
  };
  // Each line of a transcript becomes a paragraph and is also its key, so the lines of one
  // transcript have to differ.
  return (
    <>
      {isAllowed('videos_header') ? <AppText variant="heading">{texts.videos_header}</AppText> : null}
      {isAllowed('videos_list') ? (
        <ItemList>
          {FILM_PLACES.map(place => (
            <Card key={place} style={{ paddingBottom: 0 }}>
              <SundaySkyCommonLink
                embedded
                title={texts[`video_title${place}`]}
                onPress={() => play(place)}
              />
              <CollapsiblePanel title={inWords}>
                {texts[`video_words${place}`].split('\n').map(sentence => (
                  <AppText key={sentence}>{sentence}</AppText>
                ))}
              </CollapsiblePanel>
            </Card>
          ))}
        </ItemList>
      ) : null}
    </>
  );
}
