import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { later } from '@/components/text/later';
import { getCaregiverStatus } from '@/member/plan/contracts';
import { hasPlanEnded } from '@/member/plan/cover';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { pause } from '@/native/pause';
import { QuickLinks } from './QuickLinks';

/** In milliseconds: much of the code for care comes with it, which would hold up the home itself. */
const UNTIL_DOCTOR = 300;
const DoctorLeaves = later(async () => {
  await pause(UNTIL_DOCTOR);
  return import('@/care/physician/DoctorLeaves');
});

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
