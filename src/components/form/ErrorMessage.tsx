import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { type RefObject, useRef } from 'react';
import { StyleSheet, type TextInstance, View } from 'react-native';
import type { Focusable } from '@/native/input/takeFocus';
import { saysChanges } from '@/native/speech/announce';
import { colors } from '@/themes/colors';
import { useFault } from '../buttons/faults';
import { AppText } from '../text/AppText';
import { Icon } from '../text/Icon';

interface ErrorMessageProps {
  /** Without it, nothing is drawn. */
  children?: string | null;
  id?: string;
  /** The field to correct. Without one, the message itself takes the focus. */
  of?: RefObject<Focusable | null>;
}

/**
 * The error below a field. It is read out when it appears, and again when somebody tries to continue. With
 * role "alert", browsers would read it for each field, and again with the focused one.
 */
export function ErrorMessage({ children, ...rest }: ErrorMessageProps) {
  return children ? <Fault {...rest}>{children}</Fault> : null;
}

function Fault({ children, id, of }: ErrorMessageProps & { children: string }) {
  const own = useRef<TextInstance>(null);
  useFault(children, of ?? own);
  return (
    <View style={styles.line}>
      <View style={styles.sign}>
        <Icon of={TriangleAlert} size={14} color={colors.labelFieldError} />
      </View>
      <AppText
        ref={own}
        role={saysChanges ? undefined : 'alert'}
        tabIndex={of ? undefined : -1}
        id={id}
        variant="small"
        color={colors.labelFieldError}
        style={styles.words}
      >
        {children}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 6 },
  // Aligned with the middle of the first line.
  sign: { paddingTop: 3 },
  words: { flexShrink: 1 },
});
