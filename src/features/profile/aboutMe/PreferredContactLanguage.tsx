/*
 * Loads the member's contact languages and shows them with the rights to change them. The stored
 * languages come from the plan's answer, while the ones on offer are worked out from the contract
 * flags, the segment, the tenant and whether the member is a caregiver. The note above stays
 * visible while the languages load or if that fails.
 */
import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { myAccount } from '@/member/account';
import { getPermissions } from '@/member/account/permissions';
import { getCaregiverStatus } from '@/member/plan/contracts';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { getDashboardConfig } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { useExperience } from '@/member/useExperience';
import { partState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { isPellar } from '@/themes/brand';
import type { Asked } from './asked';
import { LanguageSections } from './LanguageSections';
import { languagesFor } from './languages';

/** The languages in which the plan speaks and writes to the member. */
export default function PreferredContactLanguage({ asked }: Asked) {
  const texts = useTexts('myAccount');
  const { state, answer, retry } = useAnswer(myAccount, myAccount.calls.getUserLanguagePreference, {});
  // Undefined while there are no permissions, and the sections then can't be edited.
  const rights = useSelector(getPermissions)?.languages;
  const config = useSelector(getDashboardConfig);
  const flags = useSelector(getMemberContractPlanName);
  const isCaregiver = useSelector(getCaregiverStatus);
  const { sendExperience } = useExperience('Account');
  // Sent once for each time the page opens, since the effect has no dependencies. One brand sends
  // nothing.
  const greet = useEffectEvent(() => {
    if (!isPellar)
      sendExperience({
        eventType: 'profile_created',
        name: 'member_profile',
        type: 'other',
        region: 'member_account',
      });
  });
  useEffect(() => greet(), []);

  // The configuration may not be there yet. Segment and tenant are then undefined, and the
  // languages are worked out again once it arrives.
  const { segment, tenantId } = config ?? {};
  const languages = languagesFor({ flags, segment, tenantId, isCaregiver });
  return (
    <Screen>
      <AppText>{texts.languageNote}</AppText>
      <PageState state={partState(state, answer?.data)} onRetry={retry}>
        <LanguageSections known={answer?.data ?? []} languages={languages} rights={rights} asked={asked} />
      </PageState>
    </Screen>
  );
}
