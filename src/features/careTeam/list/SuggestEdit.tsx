import { useDispatch, useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { getMemberContractPlanName } from '@/member/memberFlags';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/services/analytics';
import type { CareTeamProvider } from '@/services/member/careTeamRecords';
import { settings } from '@/session/settings';

/** From a card: members know first when a number or an address has changed. Some groups have their own lists. */
export function SuggestEdit({ provider }: { provider: CareTeamProvider }) {
  const dispatch = useDispatch();
  const { suggestEdit } = useTexts('providerSearch');
  const { isStateGroup, isEmpGroup } = useSelector(getMemberContractPlanName);
  if (isStateGroup || isEmpGroup) return null;
  const open = () => {
    sendEvent('CareTeam Card', 'suggest an edit scenario', 'user on clicked on sugget an edit link');
    dispatch(
      settings.actions.logEventRequest({
        capability: 'FEEDBACKLOOP_SUGGEST_AN_EDIT',
        subCapability: 'FEEDBACKLOOP_ON_PROVIDER_CARD',
        subSubCapability: 'CLICKED_ON_SUGGEST_AN_EDIT_LINK',
      }),
    );
    NavigationService.open('feedbackTool', { providerDeatails: provider });
  };
  return (
    <AppButton
      kind="smallLink"
      title={suggestEdit}
      label={`${suggestEdit}, ${provider.displayName}`}
      onPress={open}
    />
  );
}
