import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { useTexts } from '@/member/texts';
import { AppText } from '../text/AppText';
import { Boundary } from '../text/Boundary';

/** Stands for the item, so that nobody thinks there is none. */
function ItemMissing() {
  const { partMissing } = useTexts('general');
  return (
    <AppText variant="note" style={styles.missing}>
      {partMissing}
    </AppText>
  );
}

/** An item of a list. If it can't be drawn, the others still are: some contain what strangers have written. */
export const ItemBoundary = ({ children }: PropsWithChildren) => (
  <Boundary where="an item of a list" fallback={() => <ItemMissing />}>
    {children}
  </Boundary>
);

const styles = StyleSheet.create({ missing: { paddingVertical: 15 } });
