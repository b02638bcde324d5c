import { AppText } from './AppText';
import { textRuns } from './markup';

const BOLD = { note: 'smallBold', body: 'bodyBold' } as const;

interface BoldTextProps {
  children: string;
  variant?: keyof typeof BOLD;
  /** Called for a press on a link in the text. */
  onLink?: (address: string) => void;
}

/** A sentence by the plan's editors, which may contain <b>bold</b> words and <link="address">links</link>. */
export function BoldText({ children, variant = 'note', onLink }: BoldTextProps) {
  return (
    <AppText variant={variant}>
      {textRuns(children).map(({ text, isBold, link }, place) =>
        isBold || link ? (
          <AppText
            // biome-ignore lint/suspicious/noArrayIndexKey: a piece is its place in the sentence
            key={place}
            variant={BOLD[variant]}
            role={link ? 'link' : undefined}
            onPress={link && onLink ? () => onLink(link) : undefined}
          >
            {text}
          </AppText>
        ) : (
          text
        ),
      )}
    </AppText>
  );
}
