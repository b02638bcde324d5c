import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';

interface MissingPartProps {
  /** Says what the member can't see. */
  missing: string;
  onRetry: () => void;
}

/** One line that replaces a missing part of the home. */
export function MissingPart({ missing, onRetry }: MissingPartProps) {
  const { tryAgain } = useTexts('general');
  return (
    <View style={styles.line}>
      <AppText variant="note" role="status" style={styles.text}>
        {missing}
      </AppText>
      <AppButton kind="smallLink" title={tryAgain} onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10 },
  text: { flexShrink: 1 },
});
