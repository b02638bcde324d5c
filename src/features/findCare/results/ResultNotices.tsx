import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';

const URGENT_CARE = '11';
const MANY = 300;

interface ResultNoticesProps {
  categoryCode?: string | null;
  total: number;
}

/** What a member should know before they read the list. */
export function ResultNotices({ categoryCode, total }: ResultNoticesProps) {
  const texts = useTexts('providerSearch');
  return (
    <>
      {categoryCode === URGENT_CARE ? (
        <MessageBanner level="warning">
          <AppText>{texts.emergencyCallDesc}</AppText>
        </MessageBanner>
      ) : null}
      {total > MANY ? (
        <MessageBanner>
          <AppText>{texts.threeHundredresultsBannerNative}</AppText>
        </MessageBanner>
      ) : null}
    </>
  );
}
