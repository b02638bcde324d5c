import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { useEffect } from 'react';
import { AccessibilityInfo, StyleSheet, View } from 'react-native';
import { colors } from '@/themes/colors';
import { AppText } from '../text/AppText';
import { Icon } from '../text/Icon';

/** What is wrong with a field, under it. A screen reader says it as soon as it appears. */
export function ErrorMessage({ children, id }: { children: string; id?: string }) {
  useEffect(() => AccessibilityInfo.announceForAccessibility(children), [children]);
  return (
    <View style={styles.line}>
      <View style={styles.sign}>
        <Icon of={TriangleAlert} size={14} color={colors.labelFieldError} />
      </View>
      <AppText role="alert" id={id} variant="small" color={colors.labelFieldError} style={styles.words}>
        {children}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 6 },
  // Beside the middle of the first line.
  sign: { paddingTop: 3 },
  words: { flexShrink: 1 },
});
