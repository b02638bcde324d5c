import { StyleSheet } from 'react-native';
import { useTexts } from '@/member/texts';
import { AppText, type AppTextProps } from '../text/AppText';
import { isPhone, linker } from './linker';

interface PhoneNumberProps extends Omit<AppTextProps, 'children' | 'onPress'> {
  children: string;
  /** The number itself, where the text says more or writes it otherwise. */
  dials?: string;
  /** Counts the calls. */
  onCall?: () => void;
}

/** A number on a line of its own. A phone dials it with one press; elsewhere it is there to read and to copy. */
export function PhoneNumber({ children, dials = children, onCall, style, ...text }: PhoneNumberProps) {
  const { noCallTitle, noCallMessage } = useTexts('support');
  if (!children) return null;
  const call = () => {
    onCall?.();
    void linker.callPhoneNumber(`tel:${dials}`, { title: noCallTitle, message: noCallMessage });
  };
  return isPhone ? (
    <AppText {...text} onPress={call} style={[styles.line, style]}>
      {children}
    </AppText>
  ) : (
    <AppText {...text} selectable style={[styles.line, styles.whole, style]}>
      {children}
    </AppText>
  );
}

const styles = StyleSheet.create({
  /** Above and below, for the finger. */
  line: { alignSelf: 'flex-start', paddingVertical: 10 },
  /** One press chooses all of it, to be copied. */
  whole: { userSelect: 'all' },
});
