/*
 * Shows who is signed in and under which plan, together with the ways out of this account: signing
 * out and, if there are other plans, switching. Everything is read from the store, so the
 * component needs no props and can head both the digital menu and the account tab.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { SignOutLink } from '@/components/deviceSignIn/SignOutLink';
import { AppText } from '@/components/text/AppText';
import { fullName } from '@/format/people';
import { getCurrentSelectedContract, hasOtherPlans } from '@/member/plan/contracts';
import { getMemberInfo } from '@/member/plan/memberInfo';
import { switchAccount } from '@/member/plan/switchAccount';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import { useLeavingEvent } from './useLeavingEvent';

/** The account holder's name, with buttons for switching plans and signing out. */
export function Person() {
  const { switchContract } = useTexts('dashboard');
  const { memberNumber } = useTexts('myAccount');
  const tellLeaving = useLeavingEvent();
  const person = useSelector(getMemberInfo);
  // The empty object lets the destructuring work before a contract is selected; both values are
  // then undefined.
  const { planName, hccId } = useSelector(getCurrentSelectedContract) ?? {};
  const hasOthers = useSelector(hasOtherPlans);
  // The line under the name joins only the parts that exist. With a plan name and a number they
  // are separated by a dot; with the name alone there is no stray separator.
  return (
    <View>
      <View style={styles.row}>
        <AppText variant="title" style={styles.name}>
          {fullName(person)}
        </AppText>
        <SignOutLink onLeave={tellLeaving} />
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

/**
 * Wrapping lets the sign-out link move to the next line when a long name leaves no room beside it.
 */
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
