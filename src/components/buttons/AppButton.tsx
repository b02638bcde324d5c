import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { pressedByReturn } from '@/native/input/enterKey';
import { spokenIn } from '@/native/speech/spokenIn';
import { colors } from '@/themes/colors';
import type { Drawing } from '@/themes/drawings';
import { touchSize } from '@/themes/metrics';
import type { TextVariant } from '@/themes/text';
import { AppText } from '../text/AppText';
import { Icon } from '../text/Icon';
import { useAnnouncement } from '../text/useAnnouncement';
import { useLongWait } from '../text/useLongWait';
import { useWords } from '../text/useWords';
import { Bubbles } from './Bubbles';
import { useOpener } from './openers';
import { type Press, usePress } from './usePress';

const box: ViewStyle = { minHeight: 48, paddingHorizontal: 20, borderWidth: 1 };
const link: ViewStyle = { minHeight: touchSize, minWidth: touchSize };

interface Face {
  box: ViewStyle;
  color: string;
  variant: TextVariant;
  isLink?: boolean;
}

const { buttonPositivePrimary, labelTertiary, labelPrimary, hyperlinkPrimary, transparent } = colors;

const faces = {
  main: {
    box: { ...box, backgroundColor: buttonPositivePrimary, borderColor: buttonPositivePrimary },
    color: labelTertiary,
    variant: 'bodyBold',
  },
  outlined: {
    box: { ...box, backgroundColor: colors.buttonPositiveSecondary, borderColor: colors.borderSecondary },
    color: labelPrimary,
    variant: 'bodyBold',
  },
  /** For two short choices side by side on a phone. */
  smallOutlined: {
    box: { ...box, paddingHorizontal: 8, paddingVertical: 3, borderColor: colors.borderSecondary },
    color: labelPrimary,
    variant: 'smallBold',
  },
  onBand: {
    box: { ...box, backgroundColor: transparent, borderColor: labelTertiary },
    color: labelTertiary,
    variant: 'bodyBold',
  },
  link: { box: link, color: hyperlinkPrimary, variant: 'bodyBold', isLink: true },
  smallLink: { box: link, color: hyperlinkPrimary, variant: 'smallBold', isLink: true },
  /** For something rarely wanted, which mustn't be mistaken for anything else. */
  quietLink: { box: link, color: colors.labelSecondary, variant: 'small', isLink: true },
} satisfies Record<string, Face>;

export interface AppButtonProps {
  /** With "" there is no button, only a loading mark while its action is running. */
  title: string;
  onPress?: Press;
  /** One `main` button per page; the second is `outlined`, all others are links. */
  kind?: keyof typeof faces;
  icon?: Drawing;
  /** Continues with what is on the page, as a `main` button always does. A press shows any errors there. */
  goesOn?: boolean;
  busy?: boolean;
  disabled?: boolean;
  /** What a screen reader says instead of the title. */
  label?: string;
  /** The language of the title, if it isn't the app's. */
  language?: string;
  /** For a long title at the start of a line. */
  startsLeft?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** For every button with words. It ignores presses while its action runs, and says so if that takes long. */
export function AppButton(props: AppButtonProps) {
  const { title, kind = 'main', icon, disabled, label, startsLeft = false, style } = props;
  const goesOn = props.goesOn ?? kind === 'main';
  const { pressOnce, isBusy } = usePress(props.onPress, { isBusy: props.busy, goesOn });
  const { button, notePress } = useOpener(label ?? title);
  const face: Face = faces[kind];
  const { waiting } = useWords();
  const isLong = useLongWait(isBusy && title !== '' && !face.isLink);
  useAnnouncement(isLong ? waiting : null);
  if (!title && !isBusy) return null;
  return (
    <Pressable
      ref={button}
      role="button"
      {...spokenIn(props.language)}
      aria-label={label ?? (isLong ? title : undefined)}
      aria-busy={isBusy}
      disabled={disabled}
      onPress={event => {
        notePress();
        return pressOnce(event);
      }}
      {...(goesOn && pressedByReturn)}
      style={({ pressed }) => [
        styles.button,
        face.box,
        startsLeft && styles.left,
        (pressed || disabled) && styles.faded,
        style,
      ]}
    >
      <View style={[styles.content, isBusy && !isLong && styles.hidden]}>
        {isLong ? <Bubbles label="" color={face.color} /> : null}
        {icon && !isLong ? <Icon of={icon} size={20} color={face.color} /> : null}
        <AppText
          variant={face.variant}
          color={face.color}
          centered={!startsLeft}
          style={[styles.title, face.isLink && styles.underlined]}
        >
          {isLong ? waiting : title}
        </AppText>
      </View>
      {isBusy && !isLong ? <Bubbles label="" color={face.color} style={StyleSheet.absoluteFill} /> : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { maxWidth: '100%', justifyContent: 'center', alignItems: 'center', paddingVertical: 10 },
  left: { alignItems: 'flex-start' },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  title: { flexShrink: 1 },
  underlined: { textDecorationLine: 'underline' },
  faded: { opacity: 0.5 },
  hidden: { opacity: 0 },
});
