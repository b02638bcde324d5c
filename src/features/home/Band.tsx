import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppButton, type AppButtonProps } from '@/components/buttons/AppButton';
import { colors } from '@/themes/colors';

type Action = Pick<AppButtonProps, 'title' | 'onPress'>;

interface BandProps extends PropsWithChildren {
  action: Action;
  secondAction?: Action;
  isOverdue?: boolean;
  /** The band is a row in a card and extends to its edges. */
  isRow?: boolean;
}

/** The one item on the home that needs the member's attention. */
export function Band({ action, secondAction, isOverdue, isRow, children }: BandProps) {
  return (
    <View style={[styles.band, isOverdue && styles.overdue, isRow && styles.row]}>
      <View style={styles.texts}>{children}</View>
      <View style={styles.buttons}>
        <AppButton kind="onBand" {...action} />
        {secondAction ? <AppButton kind="onBand" {...secondAction} style={styles.second} /> : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    flexGrow: 1,
    alignContent: 'center',
    alignItems: 'center',
    gap: 12,
    padding: 15,
    backgroundColor: colors.backgroundStatusPrimary,
  },
  row: { marginHorizontal: -15, paddingVertical: 10 },
  overdue: { backgroundColor: colors.buttonErrorPrimary },
  /** If there's no room next to the text, the buttons move below it. */
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 180 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 5, maxWidth: '100%' },
  /** Narrow enough for both buttons to fit on a phone. */
  second: { borderColor: colors.transparent, paddingHorizontal: 10 },
});
