import { type ComponentType, type PropsWithChildren, useState } from 'react';
import { showAlert } from '@/components/feedback/showAlert';
import { useTexts } from '@/member/texts';
import { takePagePicture } from '@/native/files/pagePicture';
import { HelpContext } from '@/navigation/HelpContext';

type Help = ComponentType<{ onClose: () => void; takePicture: () => Promise<string> }>;

const loadHelp = (): Promise<{ default: Help }> => import('@/features/assistant/help/NeedAssistanceModal');

/** Lets every page open the window with the ways to get help. */
export function WithHelp({ children }: PropsWithChildren) {
  const [OpenHelp, setHelp] = useState<Help>();
  const { needHelp, needHelpDesc1, needHelpDesc3 } = useTexts('hamburgerMenu');
  const { ok } = useTexts('general');
  // Without a connection that window can't load, but the phone number is known.
  const sayWhomToCall = () =>
    showAlert({ title: needHelp, message: `${needHelpDesc1}\n${needHelpDesc3}`, buttons: [{ title: ok }] });
  const open = () => void loadHelp().then(({ default: help }) => setHelp(() => help), sayWhomToCall);
  return (
    <HelpContext value={open}>
      {children}
      {OpenHelp ? <OpenHelp onClose={() => setHelp(undefined)} takePicture={takePagePicture} /> : null}
    </HelpContext>
  );
}
