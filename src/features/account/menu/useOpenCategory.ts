/*
 * Opens a category of the account when the member presses it. The hook returns one function, which
 * logs the press if the category's key has an event and then looks the key up in a table of
 * handlers. A key with a handler leaves for another feature or a web page, and any other key opens
 * the module's own detail page with the category as its data. Handlers that depend on account data
 * read the store at the moment of the press, so the component that uses the hook doesn't render
 * again when that data changes.
 */
import { useStore } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { myAccount } from '@/member/account';
import { fetchEvent } from '@/member/links/medcNavEvents';
import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { useTexts } from '@/member/texts';
import { useExperience } from '@/member/useExperience';
import { useLanguage } from '@/member/useLanguage';
import { useTrackPress } from '@/member/useTrackPress';
import { NavigationService } from '@/navigation/NavigationService';
import { useModule } from '@/navigation/useModule';
import type { AccountCategory } from '@/services/member/account';
import { urlConfig } from '@/services/urlConfig';
import type { layouts } from '../screens';

/** For Medicare members, caregivers are on the same page as their doctors. */
function openCaregivers(root: object) {
  const { medicare, isEgwp, isMedSupp } = getMemberContractPlanName(root);
  // Three things must hold for the care team page: no isMedSupp, a current contract on the digital
  // platform, and either medicare or isEgwp. With medicare and isDigitalPlatform true but
  // isMedSupp also true, the member still gets the separate caregiver page, as they do when no
  // contract is selected.
  if (!isMedSupp && getCurrentSelectedContract(root)?.isDigitalPlatform && (medicare || isEgwp))
    NavigationService.navigate('careTeam', { screen: '/mycareteam' });
  else NavigationService.navigate('caregiver');
}

/** Opens a category of the account, which may be another feature, one of the plan's web pages, or its own page. */
export function useOpenCategory() {
  const { getState } = useStore<object>();
  const { navigate } = useModule<typeof layouts.navreimagined>();
  const { linkUnavailable, privacySecurityMenuLabel, otherInsuranceMenuLabel } = useTexts('myAccount');
  const { sendExperience } = useExperience('Account');
  const trackPress = useTrackPress();
  const language = useLanguage();

  const changePassword = () => {
    const responseURL = urlConfig.resetPasswordUrl[language];
    sendExperience({
      eventType: 'profile_updated',
      name: 'member_profile',
      type: 'other',
      region: 'member_account',
      url: responseURL,
    });
    NavigationService.navigate('WebViewPage', { responseURL, title: privacySecurityMenuLabel });
  };
  const tellOtherInsurance = () => {
    // The config may not have arrived yet, so the empty object leaves both values undefined and
    // the press ends in the alert below.
    const { rules, otherPlanUrl } = myAccount.read(getState()).accountConfigSuccess?.data ?? {};
    if (otherPlanUrl && rules?.secondaryInsurance === 'edit')
      NavigationService.navigate('WebViewPage', {
        responseURL: otherPlanUrl,
        title: otherInsuranceMenuLabel,
      });
    else showAlert({ title: linkUnavailable });
  };
  const openTaxStatements = (label: string) => {
    const event = {
      capability: 'My_Account',
      subCapability: 'My_Account',
      subSubCapability: 'Tax_Documents',
    };
    trackPress(event, label, { link_type: 'medc button' });
    NavigationService.navigate('taxStatements');
  };
  // The value type includes undefined because the keys come from data, which makes the compiler
  // insist on the check before a handler is called.
  const elsewhere: Readonly<Record<string, ((label: string) => void) | undefined>> = {
    privacySecurity: changePassword,
    caregivers: () => openCaregivers(getState()),
    planOverview: () => NavigationService.navigate('benefits'),
    otherInsurance: tellOtherInsurance,
    taxStatements: openTaxStatements,
    documentsAndForms: () => NavigationService.navigate('documentsAndForms'),
    legalSettings: () => NavigationService.navigate('legalSettings'),
  };

  return (category: AccountCategory, label: string) => {
    const event = fetchEvent(category.key);
    if (event) trackPress(event);
    const go = elsewhere[category.key];
    // Each handler is given the label, but just the one for tax statements uses it, for its own
    // tracking event.
    if (go) go(label);
    else navigate('myAccountDetailPages', { data: category, parentLabel: label });
  };
}
