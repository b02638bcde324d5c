import { useStore } from 'react-redux';
import LeavingPage from '@/components/outside/LeavingPage';
import { linkTarget } from '@/links/linkTarget';
import { useGoToPage } from '@/links/useGoToPage';
import { getNavigationData } from '@/member/navigationKeys';
import { useTexts } from '@/member/texts';

/** Stands before links to the partners of the rewards programme. */
export default function PartnerNotice({ data }: { data?: object }) {
  const { getState } = useStore<object>();
  const goToPage = useGoToPage();
  const texts = useTexts('rewards');
  const target = linkTarget(data, getNavigationData(getState()));
  return (
    <LeavingPage
      link={target?.link}
      open={key => goToPage({ on: 'link', key, type: target?.type })}
      content={{
        headerTitle: texts.thirdPartyDisclaimerHeader,
        headerDescriptionOne: texts.medAdvContent,
        headerDescriptionTwo: texts.medAdvContentContinue,
        headerYesButton: texts.medAdvContentYesToBrowser,
        headerNoButton: texts.medAdvContentNo,
        bodyDescriptionOne: texts.medAdvDiscriptionContent,
        FooterContent: texts.medAdvSubDiscriptionContent,
      }}
    />
  );
}
