/*
 * Lays out the ethnicity, race and disability questions as sections, each pairing the current
 * answer with the editor that changes it. The sets are looked up by their id, and a question the
 * plan didn't send is left out. What the caller passes as children lands between race and
 * disability, which is how the education question gets its place.
 */
import type { ReactNode } from 'react';
import { inWords, optionsOf, summaryOf } from '@/member/account/answers';
import { useTexts } from '@/member/texts';
import type { QuestionSet } from '@/services/member/aboutMember';
import { Disability } from './Disability';
import { Ethnicity } from './Ethnicity';
import { Race } from './Race';
import { Section } from './Section';
import { useAnswerEvents } from './useAnswerEvents';

interface AnsweredQuestionsProps {
  sets: readonly QuestionSet[];
  /**
   * Decides only whether a section can be edited. Whether it appears depends on the sets.
   */
  may: Readonly<Record<'ethnicity' | 'race' | 'disability', boolean>>;
  /** The question that is open from the start. */
  asked?: string;
  /** Further questions in between. */
  children?: ReactNode;
}

/** The plan's questions about a person, with their current answers. */
export function AnsweredQuestions({ sets, may, asked, children }: AnsweredQuestionsProps) {
  const texts = useTexts('myAccount');
  const { tell } = useAnswerEvents();
  // Undefined if the plan sent no set with this id. For ethnicity and race that has to end as an
  // empty list, since the length is what hides the section.
  const setOf = (kind: string) => sets.find(({ id }) => id === kind);
  const ethnicity = optionsOf(setOf('Ethnicity'));
  const race = optionsOf(setOf('Race'));
  // Kept as a whole set, unlike the two above, because its editor needs the set's id and its
  // separate questions.
  const disability = setOf('Disability');
  return (
    <>
      {ethnicity.length ? (
        <Section
          title={texts.ethnicity}
          answer={inWords(ethnicity)}
          mayEdit={may.ethnicity}
          isAsked={asked === 'ethnicity'}
          onOpen={() => tell('EDIT_ETHINICITY')}
          editor={close => <Ethnicity options={ethnicity} onClose={close} />}
        />
      ) : null}
      {race.length ? (
        <Section
          title={texts.race}
          answer={inWords(race)}
          mayEdit={may.race}
          isAsked={asked === 'race'}
          onOpen={() => tell('EDIT_RACE')}
          editor={close => <Race options={race} onClose={close} />}
        />
      ) : null}
      {children}
      {disability ? (
        <Section
          title={texts.disability}
          answer={summaryOf(disability, { none: texts.noDisability, declined: texts.preferNotToProivide })}
          mayEdit={may.disability}
          isAsked={asked === 'disability'}
          onOpen={() => tell('EDIT_DISABILITY_STATUS')}
          editor={close => <Disability questions={disability} onClose={close} />}
        />
      ) : null}
    </>
  );
}
