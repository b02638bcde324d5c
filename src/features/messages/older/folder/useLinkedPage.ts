import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import { NavigationService } from '@/navigation/NavigationService';
import { useModule } from '@/navigation/useModule';
import type { layouts } from '../../screens';
import { messages } from '../../state';

export interface LinkedPage {
  /** The page that a link opens after the folder. */
  deeplinkPage?: string;
  /** The topic of a message that is written there. */
  deepLinkTag?: string;
}

const FOLLOWED = 'followed';

/** Opens the page that the member's link leads to. This happens once, as soon as the messages have loaded. */
export function useLinkedPage({ deeplinkPage: page, deepLinkTag: tag }: LinkedPage, isReady: boolean) {
  const dispatch = useDispatch();
  const { kept, navigate } = useModule<typeof layouts.frog>();
  const follow = useEffectEvent(() => {
    const { updateDeepLinkInfo } = messages.actions;
    if (!page || !tag || kept.has(FOLLOWED)) return void dispatch(updateDeepLinkInfo(''));
    kept.set(FOLLOWED, true);
    dispatch(updateDeepLinkInfo({ doDeepLinking: true, page, tag }));
    if (page === 'composeMail') navigate(page);
    else NavigationService.open(page);
  });
  useEffect(() => {
    if (isReady) follow();
  }, [isReady]);
}
