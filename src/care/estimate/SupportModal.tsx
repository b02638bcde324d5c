import Check from 'lucide-react-native/icons/check';
import Circle from 'lucide-react-native/icons/circle';
import { StyleSheet, View } from 'react-native';
import { Dialog } from '@/components/feedback/Dialog';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import type { SetDefaultsRequest } from '@/services/member/estimateRecords';
import { colors } from '@/themes/colors';
import { estimateCalls } from '../calls/estimateCalls';
import { myCareTeam } from '../state';

interface SupportModalProps {
  question: SetDefaultsRequest;
  onClose: () => void;
}

/** Shows the providers chosen so far while the member chooses the next one. */
export function SupportModal({ question, onClose }: SupportModalProps) {
  const { estimate, notChosen } = useTexts('setsOfServicesCompare');
  const { state, answer, retry } = useAnswer(myCareTeam, estimateCalls.getSosSetDefaultsRequest, question, {
    takesHeld: true,
  });
  return (
    <Dialog title={`${estimate} ${question.estimate}`} closable onDismiss={onClose}>
      <PageState state={state} onRetry={retry}>
        <AppText variant="note">{answer?.carePathHeader?.carePathName}</AppText>
        {(answer?.carePathServices ?? []).map(({ carePathServiceHeader, providerDetails }, place) => (
          <View key={carePathServiceHeader?.claimNumber ?? place} accessible style={styles.row}>
            <Icon
              of={providerDetails ? Check : Circle}
              size={18}
              color={providerDetails ? colors.systemPositiveDark : colors.labelSecondary}
            />
            <View style={styles.part}>
              <AppText variant="smallBold">{carePathServiceHeader?.displayTag}</AppText>
              <AppText variant="note">{providerDetails?.displayName ?? notChosen}</AppText>
            </View>
          </View>
        ))}
      </PageState>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  part: { flex: 1 },
});
