/*
 * Reads the percentage from the account's answer in the store and shows it as a sentence with a
 * bar below.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { SegmentBar } from '@/components/charts/SegmentBar';
import { AppText } from '@/components/text/AppText';
import { myAccount } from '@/member/account';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';

/** The percentage of the account that the member has filled in. */
export function Completion() {
  const { profileComplete } = useTexts('myAccount');
  const percent = useSelector(
    (root: object) => myAccount.read(root).myAccountSuccess?.data?.profileOptimization,
  );
  // Compares with undefined instead of testing for a falsy value, so a member at 0 percent still
  // sees the bar. Until the account is there, nothing is shown.
  if (percent === undefined) return null;
  const words = fill(profileComplete, { percent });
  return (
    <View style={styles.completion}>
      <AppText variant="note">{words}</AppText>
      <SegmentBar values={[percent]} limit={100} />
    </View>
  );
}

const styles = StyleSheet.create({ completion: { gap: 5 } });
