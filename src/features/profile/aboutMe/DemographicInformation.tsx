/*
 * Loads two answers side by side: the question sets and the education levels. The outer page state
 * waits for the sets and then shows them through AnsweredQuestions, while education goes in as its
 * child with a page state of its own. If only the education levels fail, the other questions
 * therefore stay usable, and the retry repeats just that call.
 */
import { useSelector } from 'react-redux';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { myAccount } from '@/member/account';
import { getAnswerRights } from '@/member/account/answerRights';
import { inWords } from '@/member/account/answers';
import { useTexts } from '@/member/texts';
import { partState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { AnsweredQuestions } from './AnsweredQuestions';
import type { Asked } from './asked';
import { Education } from './Education';
import { Section } from './Section';
import { useAnswerEvents } from './useAnswerEvents';

/**
 * Shared by both calls, and kept outside the component so that each render passes the same object.
 */
const HELD = { takesHeld: true };

/**
 * Questions whose answers help the plan care for a person. The reason for them comes first, and that answering is
 * optional.
 */
export default function DemographicInformation({ asked }: Asked) {
  const texts = useTexts('myAccount');
  const { calls } = myAccount;
  const { state, answer, retry } = useAnswer(myAccount, calls.getMyAccountRELD, {}, HELD);
  const education = useAnswer(myAccount, calls.getEducationLevel, {}, HELD);
  // Empty while loading, after a failure and when the plan has no levels. In these cases the page
  // state takes the place of the section. As soon as there are levels they are shown, whatever the
  // state of the call.
  const levels = education.answer?.data ?? [];
  const may = useSelector(getAnswerRights);
  const { tell } = useAnswerEvents();
  return (
    <Screen>
      <AppText>{texts.whyWeAsk}</AppText>
      <PageState state={partState(state, answer?.data)} onRetry={retry}>
        <AnsweredQuestions sets={answer?.data ?? []} may={may} asked={asked}>
          {levels.length ? (
            <Section
              title={texts.education}
              answer={inWords(levels)}
              mayEdit={may.education}
              isAsked={asked === 'education'}
              onOpen={() => tell('EDIT_HIGHEST_EDUCATION_LEVEL')}
              editor={close => <Education levels={levels} onClose={close} />}
            />
          ) : (
            <PageState state={partState(education.state, education.answer?.data)} onRetry={education.retry} />
          )}
        </AnsweredQuestions>
      </PageState>
    </Screen>
  );
}
