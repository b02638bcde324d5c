import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';
import { colors } from '@/themes/colors';
import { AppText } from '../text/AppText';

/** What is wrong with a field, under it. A screen reader says it as soon as it appears. */
export function ErrorMessage({ children, id }: { children: string; id?: string }) {
  useEffect(() => AccessibilityInfo.announceForAccessibility(children), [children]);
  return (
    <AppText role="alert" id={id} variant="small" color={colors.labelFieldError}>
      {children}
    </AppText>
  );
}
