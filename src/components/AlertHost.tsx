import { Dialog } from './Dialog';
import { closeAlert, useAlertToDraw } from './showAlert';

/** Draws what `showAlert` asks. Stands once in the root container, and in every window that opens over it. */
export function AlertHost() {
  const alert = useAlertToDraw();
  return alert ? <Dialog key={alert.id} {...alert} onClose={() => closeAlert(alert.id)} /> : null;
}
