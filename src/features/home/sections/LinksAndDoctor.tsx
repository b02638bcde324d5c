import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { later } from '@/components/text/later';
import { getCaregiverStatus } from '@/member/contracts';
import { hasPlanEnded } from '@/member/cover';
import { getMemberContractPlanName } from '@/member/memberFlags';
import { QuickLinks } from './QuickLinks';

const DoctorLeaves = later(() => import('@/care/physician/DoctorLeaves'));

/** Only an HMO plan depends on one doctor. */
const dependsOnDoctor = (root: object) =>
  Boolean(getMemberContractPlanName(root).isHMO) && !getCaregiverStatus(root) && !hasPlanEnded(root);

/** The links, and under them what may come later than they do: that the member's own doctor leaves the network. */
export function LinksAndDoctor() {
  const asksForDoctor = useSelector(dependsOnDoctor);
  return (
    <View style={styles.parts}>
      <QuickLinks />
      {asksForDoctor ? <DoctorLeaves /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ parts: { gap: 20 } });
