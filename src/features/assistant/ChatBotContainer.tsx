import { FeatureHost, type LinkedLayout } from '@/module/FeatureHost';
import { layouts } from './screens';
import './calls/flows';

/** Every plan has the newer conversation; only a link can ask for the older one. */
export default function ChatBotContainer(link: LinkedLayout) {
  return <FeatureHost name="ChatBot" layouts={layouts} link={link} layoutOf={() => 'frognew'} />;
}
