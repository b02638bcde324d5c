import { useSelector } from 'react-redux';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { shortName } from '@/format/people';
import { myAccount } from '@/member/account';
import { getPermissions } from '@/member/account/permissions';
import { useAccountRules } from '@/member/account/useAccountRules';
import { useTexts } from '@/member/texts';
import { partState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import type { FamilyMember } from '@/services/member/account';
import { fill } from '@/texts/fill';
import { AnsweredQuestions } from '../aboutMe/AnsweredQuestions';
import { LanguageSections } from '../aboutMe/LanguageSections';
import { PersonNumber } from '../aboutMe/person';

const LANGUAGES = ['ENGLISH', 'SPANISH'] as const;

/** The plan's questions about another person on it, with their languages. */
export default function AboutDependent({ person }: { person: FamilyMember }) {
  const texts = useTexts('myAccount');
  const { personNo } = person;
  const name = shortName(person);
  const whose = { dependentPersonFlag: true };
  const answers = useAnswer(myAccount, myAccount.calls.getDependentAnswers, {
    personNumber: personNo,
    ...whose,
  });
  const languages = useAnswer(myAccount, myAccount.calls.getDependentLanguages, { personNo, ...whose });
  useAccountRules();
  const { reld, languages: rights } = useSelector(getPermissions) ?? {};
  const may = {
    ethnicity: reld?.ethnicity === 'edit',
    race: reld?.race === 'edit',
    disability: reld?.disability === 'edit',
  };
  return (
    <PersonNumber value={personNo}>
      <SectionHeading title={fill(texts.aboutSomebody, { name })} />
      <AppText>{fill(texts.whyWeAskAbout, { name })}</AppText>
      <PageState state={partState(answers.state, answers.answer?.data)} onRetry={answers.retry}>
        <AnsweredQuestions sets={answers.answer?.data ?? []} may={may} />
      </PageState>
      <SectionHeading title={texts.preferedLanguageMenuLabel} />
      <PageState state={partState(languages.state, languages.answer?.data)} onRetry={languages.retry}>
        <LanguageSections
          known={languages.answer?.data ?? []}
          languages={LANGUAGES}
          rights={rights}
          name={name}
        />
      </PageState>
    </PersonNumber>
  );
}
