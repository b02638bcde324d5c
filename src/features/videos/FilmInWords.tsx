/*
 * Turns the text of a film into a card with a heading and a list.
 */
import { Card } from '@/components/cards/Card';
import { ItemList } from '@/components/lists/ItemList';
import { PhoneText } from '@/components/outside/PhoneText';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { FilmKey } from '@/texts/videos';

/** The transcript of a video, for members who can't watch or hear it. */
export function FilmInWords({ film }: { film: FilmKey }) {
  // A film's text is one string in which line breaks separate the items: "A\nB" gives two. Each
  // line is also its own key, so lines must differ within a film.
  const texts = useTexts('videos');
  return (
    <Card style={{ gap: 8 }}>
      <AppText variant="heading">{texts.inWords}</AppText>
      <ItemList>
        {texts[film].split('\n').map(sentence => (
          <PhoneText key={sentence}>{sentence}</PhoneText>
        ))}
      </ItemList>
    </Card>
  );
}
