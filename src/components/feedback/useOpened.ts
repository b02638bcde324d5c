import { useEffect, useState } from 'react';
import { Platform } from 'react-native';

const PATIENCE = 600;

/**
 * An iPhone silently drops a window that opens while one of the system's own, such as the camera or the
 * calendar, is still closing. So it is opened again until it appears: `<Modal key={tries} onShow={onShow}>`.
 */
export function useOpened() {
  const [tries, setTries] = useState(0);
  const [isOpen, setOpen] = useState(Platform.OS !== 'ios');
  useEffect(() => {
    if (isOpen) return;
    const timer = setTimeout(() => setTries(tries + 1), PATIENCE);
    return () => clearTimeout(timer);
  }, [tries, isOpen]);
  return { tries, onShow: () => setOpen(true) };
}
