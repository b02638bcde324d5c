import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { later } from '@/components/text/later';
import { getCaregiverStatus } from '@/member/plan/contracts';
import { hasPlanEnded } from '@/member/plan/cover';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { pause } from '@/native/pause';
import { QuickLinks } from './QuickLinks';

/** In milliseconds. This part loads much of the code for finding care, which would otherwise delay the home. */
const UNTIL_DOCTOR = 300;
const DoctorLeaves = later(async () => {
  await pause(UNTIL_DOCTOR);
  return import('@/care/physician/DoctorLeaves');
});

/** Only HMO plans depend on one particular doctor. */
const dependsOnDoctor = (root: object) =>
  Boolean(getMemberContractPlanName(root).isHMO) && !getCaregiverStatus(root) && !hasPlanEnded(root);

/** The links, followed by a notice that may load later: that the member's own doctor is leaving the network. */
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
