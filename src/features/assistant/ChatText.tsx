import { StyleSheet } from 'react-native';
import { useCall } from '@/components/outside/useCall';
import { AppText } from '@/components/text/AppText';
import { unbroken } from '@/components/text/unbroken';
import { useTexts } from '@/member/texts';
import { fonts } from '@/themes/fonts';
import type { ChatLink } from './conversation/links';
import { type Piece, piecesOf } from './conversation/markers';

interface ChatTextProps {
  children?: string | null;
  links?: readonly ChatLink[];
  color?: string;
  onLink?: (link: ChatLink) => void;
}

/** What the assistant says, with its bold words, links and phone numbers. */
export function ChatText({ children, links, color, onLink }: ChatTextProps) {
  const { ok } = useTexts('general');
  const call = useCall(ok);
  if (!children) return null;
  const pressOn = ({ text, link, isPhone }: Piece) => {
    if (link) return () => onLink?.(link);
    return isPhone ? () => call(text) : undefined;
  };
  return (
    <AppText color={color}>
      {piecesOf(children, links).map((piece, place) =>
        piece.isBold || pressOn(piece) ? (
          <AppText
            // biome-ignore lint/suspicious/noArrayIndexKey: a piece is its place in the text
            key={place}
            color={pressOn(piece) ? undefined : color}
            onPress={pressOn(piece)}
            style={[piece.isBold && styles.bold, piece.isPhone && unbroken]}
          >
            {piece.text}
          </AppText>
        ) : (
          piece.text
        ),
      )}
    </AppText>
  );
}

const styles = StyleSheet.create({ bold: { fontFamily: fonts.type.bolder } });
