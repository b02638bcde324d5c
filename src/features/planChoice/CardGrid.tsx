import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SectionHeading } from '@/components/cards/SectionHeading';

/** From this width on two cards stand side by side. */
const wide = 700;

/** Cards under their heading. Without cards there is no heading either. */
export function CardGrid({ title, children }: { title: string; children: ReactNode[] }) {
  const { width } = useWindowDimensions();
  if (!children.length) return null;
  return (
    <>
      {title ? <SectionHeading title={title} /> : null}
      <View style={styles.cards}>
        {children.map((card, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the place in the grid stays when its card changes
          <View key={position} style={width < wide ? styles.whole : styles.half}>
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
