/*
 * Shows the cards for what members tell the plan about themselves: ethnicity, race and disability,
 * education, and languages. Each component requests its own answer from the account module, lets
 * PageState handle loading and retrying, and draws one ItemCard per question. The rights of the
 * member go into the function from useDetailPage, which supplies the card's action. Blank answers
 * are shown as not answered, so that the member can see that the question exists.
 */
import { useSelector } from 'react-redux';
import { PageState } from '@/components/page/PageState';
import { myAccount } from '@/member/account';
import { getAnswerRights } from '@/member/account/answerRights';
import {
  getEthnicity,
  getMyAccountDisabilityData,
  getRace,
  inWords,
  summaryOf,
} from '@/member/account/answers';
import { getPermissions } from '@/member/account/permissions';
import { useTexts } from '@/member/texts';
import { partState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { ItemCard } from './ItemCard';
import { useDetailPage } from './useDetailPage';

/**
 * Kept outside the components so that the three of them pass the same object on every render.
 */
const HELD = { takesHeld: true };

/** The member's voluntary answers about themselves. */
export function AboutPerson() {
  const texts = useTexts('myAccount');
  const { state, answer, retry } = useAnswer(myAccount, myAccount.calls.getMyAccountRELD, {}, HELD);
  const may = useSelector(getAnswerRights);
  const ethnicity = useSelector(getEthnicity);
  const race = useSelector(getRace);
  const disability = useSelector(getMyAccountDisabilityData);
  const change = useDetailPage();
  const words = { none: texts.noDisability, declined: texts.preferNotToProivide };
  // Undefined and blank mean different things here. Undefined hides the card, which happens when
  // the list for ethnicity or race is empty. A blank text keeps the card, shows the words for "not
  // answered" and makes isNew true, so the detail page can tell a first answer from a change.
  const answers = {
    ethnicity: ethnicity.length ? inWords(ethnicity) : undefined,
    race: race.length ? inWords(race) : undefined,
    disability: disability && summaryOf(disability, words),
  };
  return (
    <PageState state={partState(state, answer?.data)} onRetry={retry}>
      {(['ethnicity', 'race', 'disability'] as const).map(kind =>
        answers[kind] === undefined ? null : (
          <ItemCard
            key={kind}
            title={texts[kind]}
            lines={[answers[kind] || texts.notAnswered]}
            action={change('answer', may[kind], { asked: kind, isNew: !answers[kind] })}
          />
        ),
      )}
    </PageState>
  );
}

export function Education() {
  const texts = useTexts('myAccount');
  const { state, answer, retry } = useAnswer(myAccount, myAccount.calls.getEducationLevel, {}, HELD);
  const { education: mayChange } = useSelector(getAnswerRights);
  const level = inWords(answer?.data ?? []);
  // useDetailPage is a hook that returns a function, and that function is called at once because
  // this component has a single card. It must stay above the return, like any other hook.
  const action = useDetailPage()('answer', mayChange, { asked: 'education', isNew: !level });
  return (
    <PageState state={partState(state, answer?.data)} onRetry={retry}>
      <ItemCard title={texts.education} lines={[level || texts.notAnswered]} action={action} />
    </PageState>
  );
}

/**
 * Ties the type of an entry in the answer to the key that is used three times below: for the
 * card's title, for the member's right and for what the detail page is asked to change.
 */
const KINDS = { preferenceSpoken: 'spoken', preferenceWritten: 'written' } as const;

/** The languages that the plan uses to speak and write to the member. */
export function Languages() {
  const texts = useTexts('myAccount');
  const { state, answer, retry } = useAnswer(myAccount, myAccount.calls.getUserLanguagePreference, {}, HELD);
  const rights = useSelector(getPermissions)?.languages;
  const change = useDetailPage();
  const names: Readonly<Record<string, string | undefined>> = texts.contactLanguages;
  return (
    <PageState state={partState(state, answer?.data)} onRetry={retry}>
      {Object.entries(KINDS).map(([type, kind]) => {
        // A missing entry becomes blank text, so toUpperCase is safe to call. With the value "es",
        // the name is looked up under "ES"; if the texts have no such name, the card shows "es"
        // itself, and if there is no value, it shows the words for "not answered".
        const language = answer?.data?.find(entry => entry.type === type)?.value ?? '';
        return (
          <ItemCard
            key={type}
            title={texts[kind]}
            lines={[(names[language.toUpperCase()] ?? language) || texts.notAnswered]}
            action={change('language', rights?.[kind], { asked: kind })}
          />
        );
      })}
    </PageState>
  );
}
