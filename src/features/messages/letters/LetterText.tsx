import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { paragraphsOf } from '@/components/text/markup';
import { useModule } from '@/navigation/useModule';
import type { layouts } from '../screens';

const ADDRESS = /(https?:\/\/[^\s<>"]*[^\s<>".,;:!?)])/i;

/** The words of a letter. Nothing in its markup runs or loads, and an address opens only after the notice. */
export function LetterText({ children = '' }: { children?: string | null }) {
  const { navigate } = useModule<typeof layouts.redesign>();
  return (
    <View style={styles.text}>
      {paragraphsOf(children ?? '').map((paragraph, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a letter does not change
        <AppText key={place} selectable>
          {paragraph.split(ADDRESS).map((part, index) =>
            index % 2 ? (
              // biome-ignore lint/suspicious/noArrayIndexKey: nor does a paragraph
              <AppText key={index} onPress={() => navigate('leavingPage', { link: part })}>
                {part}
              </AppText>
            ) : (
              part
            ),
          )}
        </AppText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ text: { gap: 8 } });
