import type { TemplateProps } from '../Template';
import { ChatCardList } from './ChatCardList';
import { ChatClaimCard } from './ChatClaimCard';

/** The member's claims. They stay usable after further messages. */
export default function InitializeClaims({ message }: TemplateProps<'claims'>) {
  return (
    <ChatCardList
      items={message.metaInfo?.data}
      renderCard={(claim, panel) => <ChatClaimCard claim={claim} {...panel} />}
    />
  );
}
