/*
 * Shows a dependent's answers and languages, each part with its own request and its own retry. The
 * person's number goes into both requests and into `PersonNumber`, which wraps everything below
 * it. The permissions in the store decide whether the questions appear at all, and which of the
 * answers and languages may be edited.
 */
import { useSelector } from 'react-redux';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { shortName } from '@/format/people';
import { myAccount } from '@/member/account';
import { getPermissions, ruleCheckObjects } from '@/member/account/permissions';
import { useAccountRules } from '@/member/account/useAccountRules';
import { canEdit } from '@/member/plan/canEdit';
import { useTexts } from '@/member/texts';
import { partState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import type { AccountRules, FamilyMember } from '@/services/member/account';
import { fill } from '@/texts/fill';
import { AnsweredQuestions } from '../aboutMe/AnsweredQuestions';
import { LanguageSections } from '../aboutMe/LanguageSections';
import { PersonNumber } from '../aboutMe/person';

const LANGUAGES = ['ENGLISH', 'SPANISH'] as const;

interface AnswersProps {
  person: FamilyMember;
  rights: AccountRules['reld'];
}

/**
 * This is a component of its own because `useAnswer` is a hook and can't be called under a
 * condition. `AboutDependent` mounts it only after checking the rules, so the answers aren't asked
 * for when the questions are hidden.
 */
function Answers({ person, rights }: AnswersProps) {
  const texts = useTexts('myAccount');
  const name = shortName(person);
  // This call names the person with `personNumber`, while the one for languages takes `personNo`.
  const { state, answer, retry } = useAnswer(myAccount, myAccount.calls.getDependentAnswers, {
    personNumber: person.personNo,
    dependentPersonFlag: true,
  });
  const may = {
    ethnicity: canEdit(rights, 'ethnicity'),
    race: canEdit(rights, 'race'),
    disability: canEdit(rights, 'disability'),
  };
  return (
    <>
      <SectionHeading title={fill(texts.aboutSomebody, { name })} />
      <AppText>{fill(texts.whyWeAskAbout, { name })}</AppText>
      <PageState state={partState(state, answer?.data)} onRetry={retry}>
        <AnsweredQuestions sets={answer?.data ?? []} may={may} />
      </PageState>
    </>
  );
}

/** The plan's questions about another person on it, unless they are hidden from helpers, with their languages. */
export default function AboutDependent({ person }: { person: FamilyMember }) {
  const texts = useTexts('myAccount');
  const { personNo } = person;
  const name = shortName(person);
  const whose = { dependentPersonFlag: true };
  const languages = useAnswer(myAccount, myAccount.calls.getDependentLanguages, { personNo, ...whose });
  useAccountRules();
  // The empty object covers renders before the permissions are in the store: both values are then
  // undefined, and reading them doesn't throw.
  const { reld, languages: rights } = useSelector(getPermissions) ?? {};
  return (
    <PersonNumber value={personNo}>
      {ruleCheckObjects(reld) ? <Answers person={person} rights={reld} /> : null}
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
