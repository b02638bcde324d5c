import HeartHandshake from 'lucide-react-native/icons/heart-handshake';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { capital } from '@/format/capital';
import { fullName } from '@/format/people';
import { hasOtherPlans } from '@/member/plan/contracts';
import { getMemberInfo } from '@/member/plan/memberInfo';
import { switchAccount } from '@/member/plan/switchAccount';
import { useTexts } from '@/member/texts';
import { colors } from '@/themes/colors';

/** Some back ends send names in capital letters. */
const nameOf = (name = '') => capital(name.toLowerCase());

/** Says whose plan is open, if it isn't the member's own. */
export function ActingFor({ plan }: { plan: string }) {
  const texts = useTexts('dashboard');
  const { firstName, lastName } = useSelector(getMemberInfo) ?? {};
  const hasOthers = useSelector(hasOtherPlans);
  return (
    <Card style={styles.card}>
      <Icon of={HeartHandshake} size={26} color={colors.iconPrimary} />
      <View style={styles.texts}>
        <AppText variant="note">{texts.actingFor}</AppText>
        <AppText variant="bodyBold">
          {fullName({ firstName: nameOf(firstName), lastName: nameOf(lastName) })}
        </AppText>
        {plan ? <AppText variant="note">{plan}</AppText> : null}
        {hasOthers ? (
          <AppButton kind="smallLink" startsLeft title={texts.switchContract} onPress={switchAccount} />
        ) : null}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1, alignItems: 'flex-start' },
});
