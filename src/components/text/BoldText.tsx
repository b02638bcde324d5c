import { AppText } from './AppText';
import { textRuns } from './markup';

const BOLD = { note: 'smallBold', body: 'bodyBold' } as const;

interface BoldTextProps {
  children: string;
  variant?: keyof typeof BOLD;
  /** Opens the links in it. */
  onLink?: (address: string) => void;
}

/** A sentence of the plan's editors, with <b>bold</b> words in it, and <link="address">links</link>. */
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
