import { FeatureHost, type LinkedLayout } from '@/module/FeatureHost';
import { layouts } from './screens';
import './calls/flows';

/** All plans use the newer conversation. Only links can open the older one. */
export default function ChatBotContainer(link: LinkedLayout) {
  return <FeatureHost name="ChatBot" layouts={layouts} link={link} layoutOf={() => 'frognew'} />;
}
