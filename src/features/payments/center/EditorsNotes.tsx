import { useSelector } from 'react-redux';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { openWebPage } from '@/components/outside/openWebPage';
import { BoldText } from '@/components/text/BoldText';
import { payment } from '../state';

/** The editors' notes about payments for this member. Usually there are none. */
export function EditorsNotes() {
  const content = useSelector((root: object) => payment.read(root).paymentCenterPznContentSuccess);
  const notes = Array.isArray(content?.data) ? content.data : [];
  return notes.map(({ title, description }, position) =>
    title || description ? (
      // biome-ignore lint/suspicious/noArrayIndexKey: the editors' notes have no ids
      <MessageBanner key={position} title={title}>
        {description ? <BoldText onLink={openWebPage}>{description}</BoldText> : null}
      </MessageBanner>
    ) : null,
  );
}
