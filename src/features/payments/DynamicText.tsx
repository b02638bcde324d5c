import { openWebPage } from '@/components/outside/openWebPage';
import { AppText } from '@/components/text/AppText';
import { textRuns } from './rules/texts';

/** A text of the plan's editors with bold words, and links that open in the app. */
export function DynamicText({ children }: { children: string }) {
  return (
    <AppText>
      {textRuns(children).map(({ text, isBold, link }, place) => (
        <AppText
          // biome-ignore lint/suspicious/noArrayIndexKey: a piece is its place in the text
          key={place}
          variant={isBold || link ? 'bodyBold' : 'body'}
          role={link ? 'link' : undefined}
          onPress={link ? () => openWebPage(link) : undefined}
        >
          {text}
        </AppText>
      ))}
    </AppText>
  );
}
