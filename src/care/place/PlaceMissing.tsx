import MapPin from 'lucide-react-native/icons/map-pin';
import { useDispatch } from 'react-redux';
import { PageState } from '@/components/page/PageState';
import { myAccount } from '@/member/account';
import { useTexts } from '@/member/texts';

/** In the place of a list that waits for the member to say where. Their own address may still come. */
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
