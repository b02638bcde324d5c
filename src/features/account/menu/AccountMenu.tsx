import LogOut from 'lucide-react-native/icons/log-out';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { myAccount } from '@/member/account';
import { getCategoryList } from '@/member/account/categories';
import { getCurrentSelectedContract } from '@/member/contracts';
import { getMemberInfo } from '@/member/memberInfo';
import { useTexts } from '@/member/texts';
import { leaveAll } from '@/navigation/unsent';
import { signOut } from '@/session/signOut';
import { CategoryRows } from './CategoryRows';

/** Who the member is to the plan, what they can change, and the way out. */
export default function AccountMenu() {
  const dispatch = useDispatch();
  const { logOut } = useTexts('hamburgerMenu');
  const { firstName = '', lastName = '' } = useSelector(getMemberInfo) ?? {};
  const { planName, hccId } = useSelector(getCurrentSelectedContract) ?? {};
  const { accountConfigSuccess, accountConfigError } = useSelector(myAccount.read);
  const categories = useSelector(getCategoryList);
  const state = accountConfigSuccess ? 'shown' : accountConfigError ? 'failed' : 'loading';
  return (
    <>
      <AppHeader title="myAccount" />
      <Screen>
        <View style={styles.person}>
          <AppText variant="title">{`${firstName} ${lastName}`}</AppText>
          <AppText variant="note">{[planName, hccId].filter(Boolean).join(' · ')}</AppText>
          <AppButton
            kind="link"
            title={logOut}
            icon={LogOut}
            onPress={() => leaveAll(() => signOut(dispatch))}
          />
        </View>
        <PageState state={state} onRetry={() => dispatch(myAccount.actions.getAccountConfigRequest())}>
          <CategoryRows categories={categories} />
        </PageState>
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({ person: { alignItems: 'flex-start', gap: 5 } });
