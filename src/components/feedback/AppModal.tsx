import { AlertHost } from './AlertHost';
import { Dialog, type DialogProps } from './Dialog';

interface AppModalProps extends DialogProps {
  isVisible: boolean;
}

/** A window with content of its own. The screen decides how long it is open; its buttons don't close it. */
export function AppModal({ isVisible, children, ...dialog }: AppModalProps) {
  if (!isVisible) return null;
  return (
    <Dialog {...dialog}>
      {children}
      <AlertHost />
    </Dialog>
  );
}
