import { StyleSheet } from 'react-native';
import { PhoneInText } from '@/components/outside/PhoneInText';
import { useCall } from '@/components/outside/useCall';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { fonts } from '@/themes/fonts';
import type { ChatLink } from './conversation/links';
import { piecesOf, withClosings } from './conversation/markers';

interface ChatTextProps {
  children?: string | null;
  links?: readonly ChatLink[];
  onLink?: (link: ChatLink) => void;
}

/** The assistant's text, with bold words, links and phone numbers. */
export function ChatText({ children, links, onLink }: ChatTextProps) {
  const { ok } = useTexts('general');
  const call = useCall(ok);
  if (!children) return null;
  return (
    <AppText>
      {withClosings(piecesOf(children, links)).map(({ text, link, isPhone, isBold, closing }, place) => {
        const style = isBold && styles.bold;
        if (isPhone)
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: a piece is identified by its position in the text
            <PhoneInText key={place} closing={closing} style={style} onPress={() => call(text)}>
              {text}
            </PhoneInText>
          );
        if (!link && !isBold) return text;
        return (
          <AppText
            // biome-ignore lint/suspicious/noArrayIndexKey: a piece is identified by its position in the text
            key={place}
            style={style}
            onPress={link ? () => onLink?.(link) : undefined}
          >
            {text}
          </AppText>
        );
      })}
    </AppText>
  );
}

const styles = StyleSheet.create({ bold: { fontFamily: fonts.type.bolder } });
