import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { textOf } from '@/components/text/markup';
import { formatDate } from '@/format/formatDate';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { Alert } from '@/services/member/dashboard';
import { LetterText } from '../letters/LetterText';

/** One of the plan's announcements. */
export default function NotificationAlertDetail({ alert }: { alert: Alert }) {
  const texts = useTexts('messageCenter');
  const language = useLanguage();
  const { title, message, lastModified } = alert;
  return (
    <>
      <AppHeader text={texts.planNews} hideMenu />
      <Screen>
        {title ? <AppText variant="title">{textOf(title)}</AppText> : null}
        <AppText variant="note">{formatDate(lastModified, 'medium', { language })}</AppText>
        <LetterText>{message}</LetterText>
      </Screen>
    </>
  );
}
