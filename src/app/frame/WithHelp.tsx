import { type ComponentType, type PropsWithChildren, useState } from 'react';
import { takePagePicture } from '@/native/pagePicture';
import { HelpContext } from '@/navigation/HelpContext';

type Help = ComponentType<{ onClose: () => void; takePicture: () => Promise<string> }>;

const loadHelp = (): Promise<{ default: Help }> => import('@/features/assistant/help/NeedAssistanceModal');

/** Lets every page open the window with the ways to get help. */
export function WithHelp({ children }: PropsWithChildren) {
  const [OpenHelp, setHelp] = useState<Help>();
  const open = () =>
    void loadHelp().then(
      ({ default: help }) => setHelp(() => help),
      // Without a connection the window can't come, and the page behind it says already what is wrong.
      () => {},
    );
  return (
    <HelpContext value={open}>
      {children}
      {OpenHelp ? <OpenHelp onClose={() => setHelp(undefined)} takePicture={takePagePicture} /> : null}
    </HelpContext>
  );
}
