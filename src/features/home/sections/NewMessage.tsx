import MessageSquare from 'lucide-react-native/icons/message-square';
import { useSelector } from 'react-redux';
import { LinkRow } from '@/components/buttons/LinkRow';
import { formatDate } from '@/format/formatDate';
import { PLAN_ZONE } from '@/format/zones';
import { countNews } from '@/member/links/navigationItems';
import { useTexts } from '@/member/texts';
import { getNewMessage } from '@/member/unreadMessages';
import { useLanguage } from '@/member/useLanguage';
import { NavigationService } from '@/navigation/NavigationService';
import { fill } from '@/texts/fill';

/** Whether there are new messages or news from the plan. True while that is unknown. */
export const mayHaveNews = (root: object) => getNewMessage(root) !== null || countNews(root) > 0;

/** A row with the plan's latest message. The link to the messages works even before this has loaded. */
export function NewMessage() {
  const texts = useTexts('dashboard');
  const language = useLanguage();
  const { notificationZeroStateLabelOne: nothingNew } = useTexts('messageCenter');
  const message = useSelector(getNewMessage);
  const hasPlanNews = useSelector(countNews) > 0 && message === null;
  // Short and first in its line, so that narrow phones don't cut it off.
  const date = formatDate(message?.createtimestamp, 'short', { language, zone: PLAN_ZONE }) ?? '';
  // If members reply before reading everything, their own message isn't news to them.
  const sender = message?.from === 'Member' ? '' : message?.from;
  const news = message && (sender && date ? fill(texts.newMessage, { sender, date }) : texts.newMessageAlone);
  const open = () =>
    NavigationService.navigate(
      'messageCenter',
      hasPlanNews ? { showsNews: true } : { caseId: message?.caseId },
    );
  return (
    <LinkRow
      bold
      inLines
      icon={MessageSquare}
      title={message?.subject || (hasPlanNews ? texts.planNews : texts.messages)}
      // Reserves the line while loading. Browsers give a normal space no height.
      note={news || (hasPlanNews ? texts.messages : message === null ? nothingNew : '\u00A0')}
      onPress={open}
    />
  );
}
