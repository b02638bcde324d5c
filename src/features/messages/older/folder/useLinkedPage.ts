import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import { NavigationService } from '@/navigation/NavigationService';
import { useModule } from '@/navigation/useModule';
import type { layouts } from '../../screens';
import { messages } from '../../state';

export interface LinkedPage {
  /** Where a link leads on to from the folder. */
  deeplinkPage?: string;
  /** What a message written there is about. */
  deepLinkTag?: string;
}

const FOLLOWED = 'followed';

/** Leads on by the link that brought the member here: once, and as soon as their messages are there. */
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
