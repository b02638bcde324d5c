import { useTexts } from '@/member/texts';
import { Dialog } from './Dialog';
import { closeAlert, useAlertToDraw } from './showAlert';

/** Draws the alerts of `showAlert`. The root container needs one, and so does every window over it. */
export function AlertHost() {
  // Otherwise, React would keep the last alert, and with it the data of the member's page, after they have signed out.
  'use no memo';
  const { ok } = useTexts('general');
  const alert = useAlertToDraw();
  if (!alert) return null;

  const { id, picture, title, message, buttons = [{ title: ok }], dismissable = true, onDismiss } = alert;
  const answer = (react?: () => void) => {
    closeAlert(id);
    react?.();
  };
  const dismiss = () => dismissable && answer(onDismiss);
  return (
    <Dialog
      key={id}
      picture={picture}
      title={title}
      message={message}
      onDismiss={dismiss}
      onPressBeside={dismissable === 'byKey' ? () => {} : dismiss}
      buttons={buttons.map(({ title: name, onPress, cancels }) => ({
        title: name,
        kind: cancels ? 'outlined' : 'main',
        onPress: () => answer(onPress),
      }))}
    />
  );
}
