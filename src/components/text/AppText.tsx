import { type ReactNode, type Ref, useState } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';
import { keyStop } from '@/native/input/keyStop';
import { saysChanges } from '@/native/speech/announce';
import { colors } from '@/themes/colors';
import { type TextVariant, text } from '@/themes/text';
import { useAnnouncement } from './useAnnouncement';
import { useHasShortLines } from './useHasShortLines';

/** These are headings for a screen reader too, on the level given. */
const headings: Partial<Record<TextVariant, number>> = { greeting: 1, title: 1, header: 1, heading: 2 };

/** Larger than this, their longest words no longer fit on a phone. */
const largest: Partial<Record<TextVariant, number>> = {
  greeting: 1.8,
  title: 1.3,
  heading: 1.4,
  header: 1.3,
  day: 1.6,
  dayBold: 1.6,
  amountLarge: 1.5,
};

export interface AppTextProps extends TextProps {
  ref?: Ref<Text>;
  variant?: TextVariant;
  color?: string;
  centered?: boolean;
}

/**
 * Phones say nothing of a text that comes or changes, whatever its role. Browsers say what changes in it, but not what it
 * comes with.
 */
function SaidText({ role, 'aria-live': live, ...text }: AppTextProps) {
  const [first] = useState(text.children);
  useAnnouncement(saysChanges ? first : text.children);
  return <SizedText {...text} {...(saysChanges ? { role, 'aria-live': live } : null)} />;
}

/** Where a line holds two or three words, cutting what follows would leave nothing to understand. */
function ShortText({ numberOfLines, ...text }: AppTextProps) {
  return <DrawnText {...text} numberOfLines={useHasShortLines() ? undefined : numberOfLines} />;
}

/** All text of the app. With `onPress` it is a link, also inside a sentence. A `status` is said as it comes. */
export function AppText(props: AppTextProps) {
  const isSaid = props.role === 'status' || (!saysChanges && props['aria-live']);
  return isSaid ? <SaidText {...props} /> : <SizedText {...props} />;
}

function SizedText(props: AppTextProps) {
  // Text that doesn't grow keeps its lines.
  return props.numberOfLines && !props.maxFontSizeMultiplier ? (
    <ShortText {...props} />
  ) : (
    <DrawnText {...props} />
  );
}

const DOT = ' · ';
/** Dates and most names have no more letters. */
const SHORT_FACT = 16;
const tied = (fact: string) => (fact.length > SHORT_FACT ? fact : fact.replaceAll(' ', '\u00a0'));

/** The end of "2:00 PM". */
const HALF_OF_DAY = /(\d) ([AP]M)\b/g;

/**
 * The dot between two facts ends a line, and begins none. A short fact, such as a date, stays in one line, and so does a
 * time of day.
 */
function tiedWords(words: ReactNode) {
  if (typeof words !== 'string') return words;
  const told = words.replace(HALF_OF_DAY, '$1\u00a0$2');
  return told.includes(DOT) ? told.split(DOT).map(tied).join('\u00a0· ') : told;
}

function DrawnText(props: AppTextProps) {
  const { variant = 'body', color, centered, style, onPress, children, ...rest } = props;
  const level = headings[variant];
  return (
    <Text
      maxFontSizeMultiplier={largest[variant]}
      // No word alone in the last line. Browsers are told by the styles.
      lineBreakStrategyIOS="push-out"
      textBreakStrategy={level ? 'balanced' : 'highQuality'}
      {...(level ? { role: 'heading', 'aria-level': level } : null)}
      {...(onPress ? { role: 'link', onPress, ...keyStop() } : null)}
      style={[
        styles.text,
        text[variant],
        onPress ? styles.link : null,
        color ? { color } : null,
        centered ? styles.centered : null,
        style,
      ]}
      {...rest}
    >
      {tiedWords(children)}
    </Text>
  );
}

const styles = StyleSheet.create({
  // Beside others, long words would leave the page.
  text: { maxWidth: '100%' },
  link: { color: colors.hyperlinkPrimary, textDecorationLine: 'underline' },
  centered: { textAlign: 'center' },
});
