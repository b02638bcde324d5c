import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { IconButton } from '@/components/buttons/IconButton';
import { AppText } from '@/components/text/AppText';
import { fullName } from '@/format/people';
import { getCurrentSelectedContract, hasOtherPlans } from '@/member/plan/contracts';
import { getMemberInfo } from '@/member/plan/memberInfo';
import { switchAccount } from '@/member/plan/switchAccount';
import { useTexts } from '@/member/texts';
import { colors } from '@/themes/colors';

/** The name of the open plan's member, with a link to switch plans. */
export function MenuHeader({ close }: { close: () => void }) {
  const texts = useTexts('hamburgerMenu');
  const general = useTexts('general');
  const person = useSelector(getMemberInfo);
  const plan = useSelector(getCurrentSelectedContract);
  const hasOthers = useSelector(hasOtherPlans);
  const change = () => {
    close();
    switchAccount();
  };
  return (
    <View style={styles.header}>
      <View style={styles.person}>
        <AppText variant="heading">{fullName(person) || texts.title}</AppText>
        <AppText variant="note">{[plan?.planName, plan?.hccId].filter(Boolean).join(' · ')}</AppText>
        {hasOthers ? (
          <AppButton kind="smallLink" title={texts.switchMember} onPress={change} style={styles.change} />
        ) : null}
      </View>
      <IconButton icon={X} size={22} label={general.close} onPress={close} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    paddingTop: 15,
    paddingBottom: 10,
    paddingLeft: 20,
    paddingRight: 9,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderPrimary,
  },
  person: { flex: 1, paddingTop: 8 },
  change: { alignSelf: 'flex-start' },
});
