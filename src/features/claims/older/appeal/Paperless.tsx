import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { CheckBox } from '@/components/form/CheckBox';
import { AppText } from '@/components/text/AppText';
import { myAccount } from '@/member/account';
import { getCaregiverStatus } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/services/analytics';

const WAYS = [
  { type: 'mobile', optIn: 'SMS', text: 'paperlessPhone', label: 'go paperless phone' },
  { type: 'email', optIn: 'EOB', text: 'paperlessEmail', label: 'go paperless email' },
] as const;

/** How the plan will answer an appeal. This is an account setting, so each choice leads there. */
export function Paperless() {
  const texts = useTexts('claims');
  const { calls } = myAccount;
  // People who act for a member can't choose where the plan writes to them.
  const isCaregiver = useSelector(getCaregiverStatus);
  const contacts = useAnswer(myAccount, calls.getMyAccount, {}, { takesHeld: true }).answer?.data?.contacts;
  const optIns = useAnswer(myAccount, calls.getOptIn, {}).answer?.data;
  const [chosen, setChosen] = useState<string>();

  const choose = ({ type, label }: (typeof WAYS)[number]) => {
    sendEvent('claims scenario', 'appeal a claim', label);
    setChosen(type);
    NavigationService.navigate('emailAndMobileVerification', {
      data: contacts?.find(contact => contact.type === type) ?? { type },
    });
  };
  /** The plan only uses contacts that the member has agreed to and confirmed. */
  const open = WAYS.filter(
    way =>
      optIns?.some(({ type, optIn }) => type === way.optIn && optIn) &&
      contacts?.some(({ type, verified }) => type === way.type && verified),
  );
  const ticked = open.find(({ type }) => type === chosen) ?? open.at(-1);
  if (isCaregiver) return null;
  return (
    <View>
      <AppText variant="heading">{texts.goPaperless}</AppText>
      <AppText variant="note">{texts.paperlessNote}</AppText>
      {WAYS.map(way => (
        <CheckBox key={way.type} isChecked={way === ticked} onChange={() => choose(way)}>
          {texts[way.text]}
        </CheckBox>
      ))}
    </View>
  );
}
