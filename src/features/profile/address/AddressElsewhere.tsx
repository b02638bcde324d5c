import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { AppText } from '@/components/text/AppText';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useTrackPress } from '@/member/useTrackPress';
import { NavigationService } from '@/navigation/NavigationService';
import { useModule } from '@/navigation/useModule';
import { urlConfig } from '@/services/urlConfig';
import type { AddressWay, TellAddress } from './addressRules';

/** The notice that each feature shows before a link leaves the app. */
interface WithNotice extends Record<string, () => Promise<{ default: unknown }>> {
  Disclaimer: () => Promise<typeof import('@/components/outside/LeavingPage')>;
}

const TO_MARKETPLACE = {
  capability: 'Personal_Information',
  subCapability: 'Edit_Address',
  subSubCapability: 'Marketplace_link',
};
const LEFT = {
  capability: 'Edit_Address',
  subCapability: 'Marketplace_link',
  subSubCapability: 'Disclaimer_Yes',
};

interface AddressElsewhereProps {
  way: Exclude<AddressWay, 'form' | 'nobody'>;
  tell: TellAddress;
}

/** Says who changes the address, for members who can't do so in the app, with a link. */
export function AddressElsewhere({ way, tell }: AddressElsewhereProps) {
  const texts = useTexts('myAccount');
  const { navigate } = useModule<WithNotice>();
  const isSpanish = useLanguage() === 'es';
  const { isACA } = useSelector(getMemberContractPlanName);
  const trackPress = useTrackPress();
  const ownPage = `${urlConfig.manageMailingAddress}${isSpanish ? 'es/' : ''}`;
  const marketplace = isACA ? texts.acaContactDescriptionLink : '';

  const leave = () =>
    marketplace
      ? navigate('Disclaimer', { link: marketplace, onAnswer: leaves => leaves && trackPress(LEFT) })
      : NavigationService.navigate('WebViewPage', { responseURL: ownPage });
  if (way === 'employer') return <AppText variant="note">{texts.changingAddressEmployer}</AppText>;
  if (way === 'website')
    return (
      <>
        <AppText variant="note">{texts.changingAddressDescriptionEnroll}</AppText>
        <AppButton
          kind="outlined"
          title={texts.openAddressPage}
          onPress={() => {
            tell('edit');
            leave();
          }}
        />
      </>
    );
  const openGuide = () => {
    tell('openGuide');
    NavigationService.navigate('WebViewPage', { responseURL: texts.thisGuideLink });
  };
  return (
    <>
      <AppText variant="bodyBold">{texts.changingAddressOnExchng}</AppText>
      <AppText>
        {texts.changingAddressDescriptionOnExchng1}{' '}
        <AppText onPress={openGuide}>{texts.changingAddressDescriptionOnExchng2}</AppText>{' '}
        {texts.changingAddressDescriptionOnExchng3}
      </AppText>
      <AppButton
        kind="outlined"
        title={texts.changingAddressDescriptionOnExchng4}
        onPress={() => {
          trackPress(TO_MARKETPLACE);
          leave();
        }}
      />
    </>
  );
}
