import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import FileText from 'lucide-react-native/icons/file-text';
import IdCard from 'lucide-react-native/icons/id-card';
import Search from 'lucide-react-native/icons/search';
import { useDispatch } from 'react-redux';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { useLeaveApp } from '@/components/outside/useLeaveApp';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { linkOutActivity, omniChannel } from '@/member/omniChannel';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { NavigationService } from '@/navigation/NavigationService';
import { useModule } from '@/navigation/useModule';
import { benefitCalls } from '../calls';
import { openPage } from '../openPage';
import type { layouts } from '../screens';
import { benefits } from '../state';

/** The dental partner's websites. The member must first accept that other terms apply there. */
interface LinkOut {
  key: 'dentalQuestions' | 'findADentist';
  address: string;
}

export default function DentalBenefits() {
  const texts = useTexts('benefits');
  const question = { language: useLanguage() };
  const { navigate } = useModule<typeof layouts.frog>();
  const dispatch = useDispatch();
  useAnswer(benefits, benefitCalls.getDentalBenefitsInit, question);
  const { state, answer, retry } = useAnswer(benefits, benefitCalls.getDentalBenefits, question);
  const [paper, questions, dentists] = (answer ?? []).map(({ linkUrl }) => linkUrl);

  const openPaper = (address: string) =>
    address.includes('.pdf') ? navigate('dentalPdf', { address }) : openPage(address);
  const { leave, terms } = useLeaveApp(({ key, address }: LinkOut) => {
    dispatch(omniChannel.actions.actionUpdateActivityRequest(linkOutActivity(key)));
    openPage(address);
  });
  return (
    <>
      <AppHeader title="dentalBenefits" />
      <Screen>
        <PageState
          state={listState(state, answer)}
          onRetry={retry}
          title={texts.nothingListed}
          message={texts.nothingListedMessage}
        >
          <AppText variant="lead">{texts.dentalIntroduction}</AppText>
          <RowCard>
            {paper ? (
              <LinkRow icon={FileText} title={texts.dentalPaper} onPress={() => openPaper(paper)} />
            ) : null}
            {dentists ? (
              <LinkRow
                icon={Search}
                title={texts.findADentist}
                onPress={() => leave({ key: 'findADentist', address: dentists })}
              />
            ) : null}
            {questions ? (
              <LinkRow
                icon={CircleQuestionMark}
                title={texts.dentalQuestions}
                onPress={() => leave({ key: 'dentalQuestions', address: questions })}
              />
            ) : null}
            <LinkRow
              icon={IdCard}
              title={texts.dentalIdCard}
              onPress={() => NavigationService.navigate('idCard')}
            />
          </RowCard>
        </PageState>
        {terms}
      </Screen>
    </>
  );
}
