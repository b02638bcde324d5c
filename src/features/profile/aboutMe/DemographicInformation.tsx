import { useSelector } from 'react-redux';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { WhoseDetails } from '@/components/page/WhoseDetails';
import { AppText } from '@/components/text/AppText';
import { myAccount } from '@/member/account';
import { inWords } from '@/member/account/answers';
import { getPermissions } from '@/member/account/permissions';
import { getMemberContractPlanName } from '@/member/memberFlags';
import { useTexts } from '@/member/texts';
import { partState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { AnsweredQuestions } from './AnsweredQuestions';
import { Education } from './Education';
import { Section } from './Section';
import { useAnswerEvents } from './useAnswerEvents';

const HELD = { takesHeld: true };

/** Members of employers' groups have rights of their own. */
function useRights() {
  const rules = useSelector(getPermissions);
  const isOfEmployer = useSelector((root: object) => getMemberContractPlanName(root).isMPPorASOGroup);
  const own = rules?.ruleSet?.personalInfo?.demographicInfo;
  if (isOfEmployer)
    return {
      ethnicity: own?.editEthnicity === true,
      race: own?.editRace === true,
      education: own?.editEducationLevel === true,
      disability: own?.editDisabilityStatus === true,
    };
  return {
    ethnicity: rules?.reld?.ethnicity === 'edit',
    race: rules?.reld?.race === 'edit',
    education: rules?.education === 'edit',
    disability: rules?.reld?.disability === 'edit',
  };
}

/** What helps the plan care for somebody. Why it asks stands first, and that nobody has to answer. */
export default function DemographicInformation() {
  const texts = useTexts('myAccount');
  const { calls } = myAccount;
  const { state, answer, retry } = useAnswer(myAccount, calls.getMyAccountRELD, {}, HELD);
  const education = useAnswer(myAccount, calls.getEducationLevel, {}, HELD);
  const levels = education.answer?.data ?? [];
  const may = useRights();
  const { tell } = useAnswerEvents();
  return (
    <Screen>
      <AppText variant="title">{texts.demographicInformationMenuLabel}</AppText>
      <WhoseDetails />
      <AppText>{texts.whyWeAsk}</AppText>
      <PageState state={partState(state, answer?.data)} onRetry={retry}>
        <AnsweredQuestions sets={answer?.data ?? []} may={may}>
          {levels.length ? (
            <Section
              title={texts.education}
              answer={inWords(levels)}
              mayEdit={may.education}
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
