/*
 * Prompts a spouse or caregiver to pay the member's premium. The kind of payer picks an entry of
 * WAYS, which supplies the way to pay, the explanation and the names for the events; both buttons
 * then run the same steps with it. Paying leads a spouse to the chat and a caregiver to a web
 * address, while the second button opens a dialog kept in local state.
 */
import { useState } from 'react';
import { Linking } from 'react-native';
import { useSelector } from 'react-redux';
import { AppModal } from '@/components/feedback/AppModal';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { NavigationService } from '@/navigation/NavigationService';
import type { Language } from '@/services/member/session';
import { urlConfig } from '@/services/urlConfig';
import { colors } from '@/themes/colors';
import { Band } from '../Band';
import { getPayer, getPremium } from '../premium';
import { useHomeEvents } from '../useHomeEvents';
import { SumDue } from './SumDue';

/** The ways to pay another member's premium. */
const WAYS = {
  spouse: {
    // Needs no language. The shared call below passes one all the same, which this function
    // ignores.
    pay: () => NavigationService.navigate('chatView', { isPaying: true }),
    explanation: 'learnMoreSpouse',
    events: { capability: 'CHATBOT', subCapability: 'DASHBOARD_CHATBOT' },
    // The events for the two links are spelt differently.
    spellings: { pay: {}, learn: {} },
  },
  caregiver: {
    // The address depends on the language. A failure to open it is swallowed, so callers get no
    // rejected promise.
    pay: (language: Language) => Linking.openURL(urlConfig.guestPay[language]).catch(() => {}),
    explanation: 'learnMoreCaregiver',
    events: { capability: 'GUEST_PAY', subCapability: 'GUEST_PAY' },
    spellings: { pay: { medc_page: 'GUEST PAY' }, learn: { medc_feature: 'GUEST PAY' } },
  },
} as const;

/** For spouses and caregivers who pay the member's premium. */
export function PaymentPrompt({ isRow }: { isRow?: boolean }) {
  const texts = useTexts('dashboard');
  const language = useLanguage();
  const payer = useSelector(getPayer);
  const { kind, isPastDue } = useSelector(getPremium);
  const { tell, countLink } = useHomeEvents();
  const [isExplained, explain] = useState(false);
  // Leaves only the keys of WAYS, so the lookup below always finds an entry. It stands after the
  // hooks because React needs the same hooks on every render.
  if (payer === 'member') return null;

  const { pay, explanation, events, spellings } = WAYS[payer];
  const startPayment = () => {
    // Gives CHATBOT_MAKE_PAYMENT for a spouse and GUEST_PAY_MAKE_PAYMENT for a caregiver.
    const event = { ...events, subSubCapability: `${events.capability}_MAKE_PAYMENT` };
    tell(event);
    countLink(event, texts.makePayment, spellings.pay);
    return pay(language);
  };
  const learnMore = () => {
    const event = { ...events, subSubCapability: `${events.capability}_LEARN_MORE` };
    tell(event);
    countLink(event, texts.learnMore, spellings.learn);
    explain(true);
  };
  return (
    <>
      <Band
        isRow={isRow}
        isOverdue={isPastDue}
        action={{ title: texts.makePayment, onPress: startPayment }}
        secondAction={{ title: texts.learnMore, onPress: learnMore }}
      >
        {/* If the plan hasn't answered, no amount is shown. */}
        {kind === 'due' ? (
          <SumDue />
        ) : (
          <AppText variant="bodyBold" color={colors.labelTertiary}>
            {texts.makePaymentTitle}
          </AppText>
        )}
      </Band>
      <AppModal
        isVisible={isExplained}
        title={texts.makePaymentTitle}
        message={texts[explanation]}
        closable
        onDismiss={() => explain(false)}
      />
    </>
  );
}
