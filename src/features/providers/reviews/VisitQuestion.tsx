/*
 * Shows the provider's picture and name with a yes-or-no question. It keeps no state: the caller
 * mounts it, unmounts it and decides what follows either answer.
 */
import { StyleSheet, View } from 'react-native';
import { SSProviderImageCard } from '@/care/provider/SSProviderImageCard';
import type { ProviderFacts } from '@/care/selectors';
import { Dialog } from '@/components/feedback/Dialog';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';

interface VisitQuestionProps {
  provider: ProviderFacts;
  onYes: () => void;
  onNo: () => void;
}

/** Asks whether the member has visited the provider, because only patients can rate them. */
export function VisitQuestion({ provider, onYes, onNo }: VisitQuestionProps) {
  const { confirmVistedProvider } = useTexts('providerRatingAndReviews');
  const { yes, no } = useTexts('general');
  // Dismissing the dialog counts as a no, so a yes takes a deliberate press. The question is given
  // twice, as the label of the dialog and as visible text, since there is no title. A provider
  // without a name leaves the heading empty.
  return (
    <Dialog
      label={confirmVistedProvider}
      onDismiss={onNo}
      buttons={[
        { title: no, kind: 'outlined', onPress: onNo },
        { title: yes, onPress: onYes },
      ]}
    >
      <View style={styles.who}>
        <SSProviderImageCard provider={provider} size={72} />
        <AppText variant="heading" centered>
          {provider.displayName ?? ''}
        </AppText>
        <AppText centered>{confirmVistedProvider}</AppText>
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({ who: { alignItems: 'center', gap: 10 } });
