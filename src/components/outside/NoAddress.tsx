import { useTexts } from '@/member/texts';
import { AppHeader } from '../page/AppHeader';
import { PageState } from '../page/PageState';
import { Screen } from '../page/Screen';

/** In place of a page that a link should lead to, but doesn't name. */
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
