import type { TemplateProps } from '../Template';
import { ChatCardList } from './ChatCardList';
import { ChatClaimCard } from './ChatClaimCard';

/** The member's claims, also when the conversation has gone on. */
export default function InitializeClaims({ message }: TemplateProps<'claims'>) {
  return (
    <ChatCardList
      items={message.metaInfo?.data}
      renderCard={(claim, panel) => <ChatClaimCard claim={claim} {...panel} />}
    />
  );
}
