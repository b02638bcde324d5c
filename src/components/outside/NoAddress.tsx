import { useTexts } from '@/member/texts';
import { AppHeader } from '../page/AppHeader';
import { PageState } from '../page/PageState';
import { Screen } from '../page/Screen';

/** Shown if a link doesn't say which page to open. */
export function NoAddress() {
  const texts = useTexts('pages');
  return (
    <>
      <AppHeader text="" />
      <Screen>
        <PageState state="empty" title={texts.noAddressTitle} message={texts.noAddressMessage} />
      </Screen>
    </>
  );
}
