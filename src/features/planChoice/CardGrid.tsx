import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { useIsWide } from '@/components/page/useIsWide';

interface CardGridProps {
  title: string;
  /** Two side by side where there is room. */
  inPairs: boolean;
  children: ReactNode[];
}

/** Cards under their heading. Without cards there is no heading either. */
export function CardGrid({ title, inPairs, children }: CardGridProps) {
  const isWide = useIsWide() && inPairs;
  if (!children.length) return null;
  return (
    <>
      {title ? <SectionHeading title={title} /> : null}
      <View style={styles.cards}>
        {children.map((card, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the place in the grid stays when its card changes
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
