/*
 * Has the member confirm before an app is stopped. `stopRequests` supplies the request, the new
 * request for the list and the check that proves the result. On success the page closes and the
 * one below reads the refreshed list; otherwise it stays open with the problem above the buttons,
 * and the member can try again.
 */
import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { useChange } from '@/components/form/useChange';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { OutsideApp } from '@/services/member/account';
import { fill } from '@/texts/fill';
import { stopRequests } from './stopRequests';
import { useSharingEvent } from './useSharingEvent';

/** Asks for confirmation, and explains what stopping an app can't undo. */
export default function StopSharing({ responseItem }: { responseItem: { item: OutsideApp } }) {
  const { item } = responseItem;
  const texts = useTexts('myAccount');
  const { pop } = useModule();
  const tell = useSharingEvent(item.memberHasPerRep === true);
  const { change, isSending, problem } = useChange();
  const name = item.appName ?? '';
  const stop = async () => {
    // Logged before the request, so the event counts confirmed presses and not successful stops.
    tell.stop();
    // Closing waits for the result, since a failure has to be shown on this page. Both buttons are
    // held back while the request is under way.
    if (await change(stopRequests(item.id))) pop();
  };
  return (
    <>
      <AppHeader text={texts.dataSharingMenuLabel} />
      <Screen
        bottom={
          <>
            {problem ? <MessageBanner level="error">{problem}</MessageBanner> : null}
            <AppButton title={texts.stopSharing} busy={isSending} onPress={stop} />
            <AppButton kind="outlined" title={texts.keepSharing} disabled={isSending} onPress={() => pop()} />
          </>
        }
      >
        <AppText variant="title">{fill(texts.stopTitle, { name })}</AppText>
        <AppText>{fill(texts.stopNote, { name })}</AppText>
      </Screen>
    </>
  );
}
