import { useState } from 'react';
import { useStore } from 'react-redux';
import { TermsDialog } from '@/components/outside/terms/TermsDialog';
import { useGoToPage } from '@/links/useGoToPage';
import type { ChatLink } from '../conversation/links';
import { needsTerms, omniKey, openChatLink, openWithTerms } from './openChatLink';

/** Opens the assistant's links. If other terms apply there, the member must first accept the `terms`. */
export function useChatLink() {
  const store = useStore<object>();
  const goToPage = useGoToPage();
  const [asked, ask] = useState<ChatLink>();
  return {
    open: (link: ChatLink) =>
      needsTerms(link) ? ask(link) : openChatLink(link, key => goToPage({ on: 'link', key })),
    terms: asked ? (
      <TermsDialog
        touType="THIRD_PARTY_LINK_TOU"
        touText={omniKey}
        onAccept={() => openWithTerms(store, asked)}
        onClose={() => ask(undefined)}
      />
    ) : null,
  };
}
