import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { CheckBox } from '@/components/form/CheckBox';
import { AppText } from '@/components/text/AppText';
import { myAccount } from '@/member/account';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/services/analytics';

const WAYS = [
  { type: 'mobile', text: 'paperlessPhone', label: 'go paperless phone' },
  { type: 'email', text: 'paperlessEmail', label: 'go paperless email' },
] as const;

/** How the plan answers an appeal. What it writes to has to be verified, so each choice leads there. */
export function Paperless() {
  const texts = useTexts('claims');
  const dispatch = useDispatch();
  const contacts = useSelector((root: object) => myAccount.read(root).myAccountSuccess?.data?.contacts);
  const [chosen, setChosen] = useState<string | null>(null);
  useEffect(() => {
    if (!contacts) dispatch(myAccount.actions.actionMyAccountRequest({}));
  }, [contacts, dispatch]);

  const choose = ({ type, label }: (typeof WAYS)[number]) => {
    sendEvent('claims scenario', 'appeal a claim', label);
    setChosen(chosen === type ? null : type);
    NavigationService.navigate('emailAndMobileVerification', {
      data: contacts?.find(contact => contact.type === type) ?? { type },
    });
  };
  // The plan writes only to what is confirmed by now.
  const isConfirmed = (type: string) => contacts?.some(contact => contact.type === type && contact.verified);
  return (
    <View>
      <AppText variant="heading">{texts.goPaperless}</AppText>
      {WAYS.map(way => (
        <CheckBox
          key={way.type}
          isChecked={chosen === way.type && isConfirmed(way.type) === true}
          onChange={() => choose(way)}
        >
          {texts[way.text]}
        </CheckBox>
      ))}
    </View>
  );
}
