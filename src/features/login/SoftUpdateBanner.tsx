import { useState } from 'react';
import { useSelector } from 'react-redux';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { useTexts } from '@/member/texts';
import { login } from '@/session/login';
import { isPellar } from '@/themes/brand';

/** Says that a newer version is available, which members can install when they like. */
export function SoftUpdateBanner() {
  const { softUpdateMsg } = useTexts('general');
  const update = useSelector((root: object) => login.read(root).postUpdate);
  const [isClosed, setClosed] = useState(false);
  if (isClosed || !update?.softUpdate || update.forceUpdate) return null;
  return (
    <MessageBanner hideIcon={!isPellar} onClose={() => setClosed(true)}>
      {softUpdateMsg}
    </MessageBanner>
  );
}
