import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { openWebPage } from '@/components/outside/openWebPage';
import { useCall } from '@/components/outside/useCall';
import { useIsWide } from '@/components/page/useIsWide';
import { AppText } from '@/components/text/AppText';
import { getOrvStatus } from '@/member/contracts';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { layouts } from '../screens';
import { useReport } from '../useReport';

/** Ways to pay and to be helped outside the app. `isOnHelp`: the page that explains them is open already. */
export function FooterLinks({ isOnHelp = false }) {
  const texts = useTexts('payments');
  const call = useCall();
  const { getState } = useStore<object>();
  const { navigate } = useModule<typeof layouts.digital>();
  const report = useReport('PAYMENT_CENTER');
  const isWide = useIsWide();
  const [locations, support, otherWays] = getOrvStatus(getState()) ? texts.medicareFooter : texts.footer;
  const links = [
    {
      ...locations,
      press: 'PAYMENT_LOCATIONS',
      open: () => openWebPage(texts.paymentLocationsLink),
    },
    {
      ...support,
      press: 'BILLING_SUPPORT',
      open: () => call(texts.billingSupportPhone),
    },
    {
      ...otherWays,
      press: 'OTHER_WAYS_TO_PAY',
      open: () => navigate('paymentCenter', { value: 'help&Faqs' }),
    },
  ];
  return (
    <View style={[styles.cards, isWide && styles.inRow]}>
      {links.slice(0, isOnHelp ? 2 : 3).map(({ header, description, link, press, open }) => (
        <Card key={press} style={[styles.card, isWide && styles.part]}>
          <AppText variant="bodyBold" centered>
            {header}
          </AppText>
          <AppText variant="note" centered>
            {description}
          </AppText>
          <AppButton
            kind="link"
            title={link}
            label={`${link}, ${header}`}
            onPress={() => {
              report(press, link);
              open();
            }}
          />
        </Card>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 10, marginTop: 10 },
  inRow: { flexDirection: 'row' },
  part: { flex: 1 },
  card: { alignItems: 'center', gap: 4, paddingBottom: 5 },
});
