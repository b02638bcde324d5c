import { useSelector } from 'react-redux';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { AddressCard } from '@/features/profile/parts';
import { getPermissions } from '@/member/account/permissions';
import { useAccountRules } from '@/member/account/useAccountRules';
import { useTexts } from '@/member/texts';
import { sendEvent } from '@/services/analytics';
import { useMailingAddress } from './useMailingAddress';

/** The address to which the gift card is sent, and how to change it. */
export default function ChangeAddress() {
  const texts = useTexts('rewards');
  const { state, retry, address } = useMailingAddress();
  const areRightsKnown = Boolean(useSelector(getPermissions));
  useAccountRules();
  return (
    <>
      <AppHeader text={texts.changeAddressTitle} />
      <Screen>
        <AppText>{texts.changeAddressText}</AppText>
        <PageState state={state === 'shown' && !areRightsKnown ? 'loading' : state} onRetry={retry}>
          <AddressCard
            changesEach
            addresses={address ? [address] : []}
            tell={press => {
              if (press === 'edit')
                sendEvent('link_click', {
                  modal_name: 'rewards change address',
                  link_type: 'modal button',
                  link_text: 'Continue to My Account',
                });
            }}
          />
        </PageState>
      </Screen>
    </>
  );
}
