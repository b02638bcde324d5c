import { type ComponentType, lazy, type PropsWithChildren, Suspense, useState } from 'react';
import { HelpContext } from '@/navigation/HelpContext';

type Help = ComponentType<{ onClose: () => void }>;

// Without a connection the window can't come, and the page behind it says already what is wrong.
const loadHelp = (): Promise<{ default: Help }> =>
  import('@/features/assistant/help/NeedAssistanceModal').catch(() => ({ default: () => null }));

const NeedAssistanceModal = lazy(loadHelp);

/** Lets every page open the window with the ways to get help. */
export function WithHelp({ children }: PropsWithChildren) {
  const [isOpen, setOpen] = useState(false);
  return (
    <HelpContext value={() => setOpen(true)}>
      {children}
      {isOpen ? (
        <Suspense>
          <NeedAssistanceModal onClose={() => setOpen(false)} />
        </Suspense>
      ) : null}
    </HelpContext>
  );
}
