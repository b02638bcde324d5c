import { type ReactNode, type Ref, useState } from 'react';
import { StyleSheet, Text, type TextInstance, type TextProps } from 'react-native';
import { keyStop } from '@/native/input/keyStop';
import { saysChanges } from '@/native/speech/announce';
import { colors } from '@/themes/colors';
import { ownLineEnds } from '@/themes/lineEnds';
import { type TextVariant, text } from '@/themes/text';
import { useAnnouncement } from './useAnnouncement';
import { useHasShortLines } from './useHasShortLines';

/** Screen readers treat these as headings of the given level. */
const headings: Partial<Record<TextVariant, number>> = { greeting: 1, title: 1, header: 1, heading: 2 };

/** The largest scale at which their longest words still fit on a phone. */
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
  ref?: Ref<TextInstance>;
  variant?: TextVariant;
  color?: string;
  centered?: boolean;
}

/**
 * Phones don't read out text that appears or changes, whatever its role. Browsers read out changes, but not
 * the initial text.
 */
function SaidText({ role, 'aria-live': live, ...text }: AppTextProps) {
  const [first] = useState(text.children);
  useAnnouncement(saysChanges ? first : text.children);
  return <SizedText {...text} {...(saysChanges ? { role, 'aria-live': live } : null)} />;
}

/** If a line only fits two or three words, a shortened text would be impossible to understand. */
function ShortText({ numberOfLines, ...text }: AppTextProps) {
  return <DrawnText {...text} numberOfLines={useHasShortLines() ? undefined : numberOfLines} />;
}

/** Use this for all text. With `onPress` it is a link, even in a sentence. A `status` is read out at once. */
export function AppText(props: AppTextProps) {
  const isSaid = props.role === 'status' || (!saysChanges && props['aria-live']);
  return isSaid ? <SaidText {...props} /> : <SizedText {...props} />;
}

function SizedText(props: AppTextProps) {
  // Text that doesn't grow can always be shortened.
  return props.numberOfLines && !props.maxFontSizeMultiplier ? (
    <ShortText {...props} />
  ) : (
    <DrawnText {...props} />
  );
}

const DOT = ' · ';
/** In characters: dates and most names are shorter. */
const SHORT_FACT = 16;
const tied = (fact: string) => (fact.length > SHORT_FACT ? fact : fact.replaceAll(' ', '\u00a0'));

/** Matches the end of "2:00 PM". */
const HALF_OF_DAY = /(\d) ([AP]M)\b/g;

/**
 * Puts the dot between two facts at the end of a line, never at the start. Short facts, such as dates, aren't
 * broken across lines, and neither are times.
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
      // Avoids a single word in the last line. For browsers, the styles do this.
      lineBreakStrategyIOS="push-out"
      textBreakStrategy={level ? 'balanced' : 'highQuality'}
      {...(level ? { role: 'heading', 'aria-level': level } : null)}
      {...(onPress ? { role: 'link', onPress, ...keyStop() } : null)}
      style={[
        styles.text,
        text[variant],
        typeof children === 'string' && children.includes('\n') ? ownLineEnds : null,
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
  // Next to other elements, long words would otherwise extend beyond the page.
  text: { maxWidth: '100%' },
  link: { color: colors.hyperlinkPrimary, textDecorationLine: 'underline' },
  centered: { textAlign: 'center' },
});
