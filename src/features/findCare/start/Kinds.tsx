import { useSelector } from 'react-redux';
import { choiceCalls } from '@/care/calls/choiceCalls';
import { TileList, TileShape } from '@/care/kinds/TileList';
import { getTriageCategoryType } from '@/care/selectors';
import { myCareTeam } from '@/care/state';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { PageState } from '@/components/page/PageState';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useAnswer } from '@/module/useAnswer';
import type { QuickLink } from '@/services/member/findCareChoices';

/** The kinds of care, for members who prefer choosing to typing. */
export function Kinds({ onKind }: { onKind: (kind: QuickLink) => unknown }) {
  const texts = useTexts('providerSearch');
  const language = useLanguage().toUpperCase();
  const { state, retry } = useAnswer(
    myCareTeam,
    choiceCalls.getQuickLinkCode,
    { language },
    { takesHeld: true },
  );
  const kinds = useSelector(getTriageCategoryType);
  return (
    <>
      <SectionHeading title={texts.kindsOfCare} />
      <PageState state={state} onRetry={retry} shape={<TileShape tiles={8} />}>
        <TileList listData={kinds} handleLink={onKind} />
      </PageState>
    </>
  );
}
