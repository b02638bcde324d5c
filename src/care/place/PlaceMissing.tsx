import MapPin from 'lucide-react-native/icons/map-pin';
import { useDispatch } from 'react-redux';
import { PageState } from '@/components/page/PageState';
import { myAccount } from '@/member/account';
import { useTexts } from '@/member/texts';

/** Replaces a list that can't load until the member names a place. Their address may still arrive. */
export function PlaceMissing() {
  const { placeMissing } = useTexts('providerSearch');
  const { tryAgain } = useTexts('general');
  const dispatch = useDispatch();
  const askAgain = () => dispatch(myAccount.actions.actionMyAccountRequest({}));
  return (
    <PageState
      state="empty"
      picture={MapPin}
      title={placeMissing}
      action={{ title: tryAgain, onPress: askAgain }}
    />
  );
}
