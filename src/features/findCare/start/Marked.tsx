import { AppText } from '@/components/text/AppText';
import { colors } from '@/themes/colors';

const MEANT_LITERALLY = /[.*+?^${}()|[\]\\]/g;

interface MarkedProps {
  children: string;
  typed: string;
}

/** Highlights all occurrences of the typed text in a suggestion. */
export function Marked({ children, typed }: MarkedProps) {
  if (!typed) return children;
  const pieces = children.split(new RegExp(`(${typed.replace(MEANT_LITERALLY, '\\$&')})`, 'gi'));
  return pieces.map((piece, place) =>
    piece.toLowerCase() === typed.toLowerCase() ? (
      // biome-ignore lint/suspicious/noArrayIndexKey: the pieces stay in the order of the text
      <AppText key={place} variant="bodyBold" color={colors.SS.searchKeywordColor}>
        {piece}
      </AppText>
    ) : (
      piece
    ),
  );
}
