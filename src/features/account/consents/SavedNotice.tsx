import { MessageBanner } from '@/components/feedback/MessageBanner';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';

/** The choices are saved. `stillCalled` are numbers that the plan may go on calling against the member's wish. */
export function SavedNotice({ stillCalled }: { stillCalled?: string }) {
  const texts = useTexts('myAccount');
  if (!stillCalled) return <MessageBanner level="success">{texts.choicesSaved}</MessageBanner>;
  return <MessageBanner level="error">{fill(texts.stillCalled, { number: stillCalled })}</MessageBanner>;
}
