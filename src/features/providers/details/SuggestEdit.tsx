/*
 * Draws a link that opens the feedback tool for the provider on the page. A press is first
 * reported twice, as an analytics event and as a log request dispatched to the store, and then
 * navigation follows. The phone number goes along as a parameter of its own, although the provider
 * record that is passed contains it too.
 */
import { useDispatch } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { sendEvent } from '@/services/analytics';
import type { ProviderDetailsRecord } from '@/services/member/providerRecords';
import { settings } from '@/session/settings';

/** Members know first when a number or an address has changed. */
export function SuggestEdit({ provider }: { provider: ProviderDetailsRecord }) {
  const dispatch = useDispatch();
  const { suggestEdit } = useTexts('providerSearch');
  const open = () => {
    sendEvent('ProviderDetails Page', 'suggest an edit scenario', 'user on clicked on suggest an edit link');
    dispatch(
      settings.actions.logEventRequest({
        capability: 'FEEDBACKLOOP_SUGGEST_AN_EDIT',
        subCapability: 'FEEDBACKLOOP_ON_PROVIDER_DETAILS',
        subSubCapability: 'CLICKED_ON_SUGGEST_AN_EDIT',
      }),
    );
    NavigationService.open('feedbackTool', {
      providerDeatails: provider,
      telephoneNumber: provider.telephoneNumber,
    });
  };
  return <AppButton kind="link" title={suggestEdit} onPress={open} />;
}
