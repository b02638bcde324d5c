import { StyleSheet } from 'react-native';
import { useTexts } from '@/member/texts';
import { AppText, type AppTextProps } from '../text/AppText';
import { isPhone, linker } from './linker';

interface PhoneNumberProps extends Omit<AppTextProps, 'children' | 'onPress'> {
  children: string;
  /** The number to dial, if the text contains more or writes it differently. */
  dials?: string;
  /** For counting the calls. */
  onCall?: () => void;
}

/** A phone number on its own line. Phones dial it with one press; elsewhere it can be read and copied. */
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
  /** Space above and below, to make it easy to press. */
  line: { alignSelf: 'flex-start', paddingVertical: 10 },
  /** One press selects all of it, for copying. */
  whole: { userSelect: 'all' },
});
