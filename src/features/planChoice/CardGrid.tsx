import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { useIsWide } from '@/components/page/useIsWide';

interface CardGridProps {
  title: string;
  /** Shows two cards side by side, if there is room. */
  inPairs: boolean;
  children: ReactNode[];
}

/** Cards with a heading. Without cards, there is no heading. */
export function CardGrid({ title, inPairs, children }: CardGridProps) {
  const isWide = useIsWide() && inPairs;
  if (!children.length) return null;
  return (
    <>
      {title ? <SectionHeading title={title} /> : null}
      <View style={styles.cards}>
        {children.map((card, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the position in the grid stays the same when its card changes
          <View key={position} style={isWide ? styles.half : styles.whole}>
            {card}
          </View>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: 15 },
  whole: { width: '100%' },
  half: { width: '48.9%' },
});
