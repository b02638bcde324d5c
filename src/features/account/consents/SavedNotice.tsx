import { MessageBanner } from '@/components/feedback/MessageBanner';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';

/**
 * Says that the choices are saved. `stillCalled` lists numbers that the plan may still call although the member opted
 * out.
 */
export function SavedNotice({ stillCalled }: { stillCalled?: string }) {
  const texts = useTexts('myAccount');
  if (!stillCalled) return <MessageBanner level="success">{texts.choicesSaved}</MessageBanner>;
  return <MessageBanner level="error">{fill(texts.stillCalled, { number: stillCalled })}</MessageBanner>;
}
