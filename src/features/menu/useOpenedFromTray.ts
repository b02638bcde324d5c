import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { pushDevice } from '@/features/notifications/state';

/** Opens the notifications if the member has pressed one of them. */
export function useOpenedFromTray({ isOpen, onToggle }: { isOpen: boolean; onToggle: () => void }) {
  const dispatch = useDispatch();
  const isPressed = useSelector((root: object) => pushDevice.read(root).openedFromTray);
  const open = useEffectEvent(() => {
    if (!isOpen) onToggle();
    dispatch(pushDevice.actions.onOpenedFromTray(false));
  });
  useEffect(() => {
    if (isPressed) open();
  }, [isPressed]);
}
