import LogOut from 'lucide-react-native/icons/log-out';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { AppText } from '@/components/text/AppText';
import { getCurrentSelectedContract, getDelegations, getMemberContracts } from '@/member/contracts';
import { fetchEvent } from '@/member/medcNavEvents';
import { getMemberInfo } from '@/member/memberInfo';
import { switchAccount } from '@/member/switchAccount';
import { useTexts } from '@/member/texts';
import { useTrackPress } from '@/member/useTrackPress';
import { leaveAll } from '@/navigation/unsent';
import { signOut } from '@/session/signOut';
import { fill } from '@/texts/fill';

/** Whose account it is, the way to another plan of theirs, and the way out. */
export function Person() {
  const dispatch = useDispatch();
  const { logOut } = useTexts('hamburgerMenu');
  const { switchContract } = useTexts('dashboard');
  const { memberNumber } = useTexts('myAccount');
  const trackPress = useTrackPress();
  const { firstName = '', lastName = '' } = useSelector(getMemberInfo) ?? {};
  const { planName, hccId } = useSelector(getCurrentSelectedContract) ?? {};
  const hasOthers = useSelector(
    (root: object) => getMemberContracts(root).length + getDelegations(root).length > 1,
  );
  const leave = () => {
    const event = fetchEvent('logout');
    if (event) trackPress(event);
    signOut(dispatch);
  };
  return (
    <View>
      <View style={styles.row}>
        <AppText variant="title" style={styles.name}>
          {`${firstName} ${lastName}`.trim()}
        </AppText>
        <AppButton kind="link" title={logOut} icon={LogOut} onPress={() => leaveAll(leave)} />
      </View>
      <AppText variant="note">
        {[planName, hccId && fill(memberNumber, { number: hccId })].filter(Boolean).join(' · ')}
      </AppText>
      {hasOthers ? (
        <AppButton kind="smallLink" title={switchContract} onPress={switchAccount} style={styles.others} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 10,
  },
  name: { flexShrink: 1 },
  others: { alignSelf: 'flex-start' },
});
