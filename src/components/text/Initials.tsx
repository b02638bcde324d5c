/*
 * Draws the first letters of a first and last name in a circle, with any children after them, all
 * hidden from screen readers.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/themes/colors';
import { AppText } from './AppText';

interface InitialsProps extends PropsWithChildren {
  of: { firstName?: string; lastName?: string };
  size?: number;
}

/** Somebody's initials in a circle. Always put their name next to it. */
export function Initials({ of: { firstName = '', lastName = '' }, size = 50, children }: InitialsProps) {
  // A missing or blank name adds no letter: " ana" without a last name gives "A".
  const letters = [firstName, lastName].map(name => name.trim().charAt(0).toUpperCase()).join('');
  return (
    <View style={[styles.circle, { width: size, height: size }]} aria-hidden>
      <AppText variant="smallBold" color={colors.core3Standard} maxFontSizeMultiplier={1.3}>
        {letters}
      </AppText>
      {children}
    </View>
  );
}

/**
 * The radius of 60 keeps the circle round up to a size of 120.
 */
const styles = StyleSheet.create({
  circle: {
    flexShrink: 0,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 60,
    backgroundColor: colors.core1Light,
  },
});
