import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppText } from '@/components/text/AppText';
import { getCurrentSelectedContract } from '@/member/contracts';
import { getMemberInfo } from '@/member/memberInfo';
import { phaseOf } from '@/member/planRules';
import { planStatus } from '@/member/planStatus';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { login } from '@/session/login';
import { fill } from '@/texts/fill';

/** Whoever holds the phone, also while they act for somebody else. */
const getFirstName = (root: object) =>
  login.read(root).userInterstitialSuccess?.partyInfo?.firstName || getMemberInfo(root)?.firstName;

export function Greeting({ hello }: { hello?: string }) {
  const texts = useTexts('dashboard');
  const firstName = useSelector(getFirstName);
  const statusTexts = useTexts('interstitial');
  const language = useLanguage();
  const contract = useSelector(getCurrentSelectedContract);
  const { planName, hccId } = contract ?? {};
  const plan = [planName, hccId && fill(texts.memberId, { id: hccId })].filter(Boolean).join(' · ');
  return (
    <View>
      <AppText variant="title">{[hello ?? texts.hello, firstName].filter(Boolean).join(', ')}</AppText>
      {plan ? <AppText variant="note">{plan}</AppText> : null}
      {contract && phaseOf(contract) !== 'running' ? (
        <AppText variant="smallBold">{planStatus(contract, statusTexts, language)}</AppText>
      ) : null}
    </View>
  );
}
