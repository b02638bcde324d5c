import type { ReactNode } from 'react';
import { NotificationsAndDisclaimers } from '@/care/costs/NotificationsAndDisclaimers';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';

interface ResultPageProps {
  title: string;
  onBack?: () => void;
  bottom?: ReactNode;
  /** Has columns for the width of a tablet. */
  wide?: boolean;
  children: ReactNode;
}

/** A page about an estimate, with what to know about its prices at the end. */
export function ResultPage({ title, onBack, bottom, wide, children }: ResultPageProps) {
  const { ostrelaDisclaimer } = useTexts('providerSearch');
  return (
    <>
      <AppHeader text={title} onBack={onBack} />
      <Screen bottom={bottom} wide={wide}>
        {children}
        <NotificationsAndDisclaimers />
        {ostrelaDisclaimer ? <AppText variant="note">{ostrelaDisclaimer}</AppText> : null}
      </Screen>
    </>
  );
}
