import { AppText } from './AppText';

const BOLD = /<b>(.*?)<\/b>/is;
const TAGS = /<\/?b>/gi;

/** A sentence of the plan's editors, with <b>bold</b> words in it. */
export function BoldText({ children }: { children: string }) {
  // Every second piece stood between tags.
  const pieces = children.split(BOLD).map(piece => piece.replace(TAGS, ''));
  return (
    <AppText variant="note">
      {pieces.map((piece, place) =>
        place % 2 ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: a piece is its place in the sentence
          <AppText key={place} variant="smallBold">
            {piece}
          </AppText>
        ) : (
          piece
        ),
      )}
    </AppText>
  );
}
