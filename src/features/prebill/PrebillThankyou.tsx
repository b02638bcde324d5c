import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AnimateLoader } from '@/components/feedback/AnimateLoader';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { sendScreenView } from '@/services/analytics';
import type { PreBillContent } from '@/services/older/prebill';
import { CallAgent } from './CallAgent';
import { getIsRenewed, Prebill } from './state';
import { useOffer } from './useOffer';
import { useOpenPremium } from './useOpenPremium';
import { useRenewal } from './useRenewal';
import { count } from './useSteps';

/** Confirms that the plan has been renewed. The next steps come from the plan's editors. */
export default function PrebillThankyou() {
  const texts = useTexts('prebill');
  const renew = useRenewal();
  const { state, content, retry } = useOffer();
  const { renewalFetching, renewalError } = useSelector(Prebill.read);
  const isRenewed = useSelector(getIsRenewed);
  const { isDue } = useOpenPremium();
  useEffect(() => {
    sendScreenView('prebillThankyou');
    count('show prebill Thankyou page', 'on mount of prebill Thankyou page');
  }, []);
  return (
    <>
      <AppHeader text={texts.offerHeader} hideMenu />
      <Screen>
        {renewalError ? (
          <MessageBanner level="error" link={{ title: texts.sendAgain, onPress: () => void renew() }}>
            {texts.notRenewed}
          </MessageBanner>
        ) : null}
        {renewalFetching ? <AnimateLoader showLabel label={texts.sending} /> : null}
        <PageState state={state} message={texts.noOffer} onRetry={retry}>
          {isRenewed ? <Thanks content={content} isDue={isDue} /> : null}
          <CallAgent phone={content.agentPhone} />
        </PageState>
      </Screen>
    </>
  );
}

interface ThanksProps {
  content: PreBillContent;
  isDue?: boolean;
}

/** The editors' text for members who have renewed. */
function Thanks({ content: { thanks = [], confirmation = [] }, isDue }: ThanksProps) {
  const { thankYou } = useTexts('prebill');
  const [intro, pay, afterPay, paperless, afterPaperless] = confirmation;
  return (
    <>
      <AppText variant="title">{thankYou}</AppText>
      {thanks.map(text => (
        <View key={text} style={styles.row}>
          <AppText>•</AppText>
          <AppText style={styles.text}>{text}</AppText>
        </View>
      ))}
      {intro ? <AppText variant="bodyBold">{intro}</AppText> : null}
      {/* Hidden if the premium is already paid, or if somebody else pays it. */}
      {pay && isDue !== false ? (
        <AppText>
          <AppText onPress={() => NavigationService.navigate('Payments')}>{pay}</AppText> {afterPay}
        </AppText>
      ) : null}
      {paperless ? (
        <AppText>
          <AppText onPress={() => NavigationService.navigate('WebViewGoPaperless')}>{paperless}</AppText>{' '}
          {afterPaperless}
        </AppText>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  text: { flex: 1 },
});
