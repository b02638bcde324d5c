import { FeatureHost, type LinkedLayout } from '@/module/FeatureHost';
import { layouts } from './screens';
import './calls/flows';

interface ChatParams extends LinkedLayout {
  /** The member has pressed a button to pay, so the conversation begins with that. */
  isPaying?: boolean;
}

/** All plans use the newer conversation. Only links can open the older one. */
export default function ChatBotContainer({ isPaying, ...link }: ChatParams) {
  return (
    <FeatureHost
      name="ChatBot"
      layouts={layouts}
      link={link}
      layoutOf={() => 'frognew'}
      params={{ isPaying }}
    />
  );
}
