/*
 * Shows the disability questions and picks a control for each one from its code and its options.
 * The answers live in one form value with three parts, `chosen`, `ticked` and `allowed`, and
 * `touched` lists the ids that were changed. The request is computed from them on each render. On
 * saving, Editor first loads the newest set, and the request is then built again from that set and
 * the answers given here.
 */
import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppInput } from '@/components/form/AppInput';
import { CheckBox } from '@/components/form/CheckBox';
import { ErrorMessage } from '@/components/form/ErrorMessage';
import { RadioButtons } from '@/components/form/RadioButtons';
import { useFormValue } from '@/components/form/useFormValue';
import { AppText } from '@/components/text/AppText';
import { myAccount } from '@/member/account';
import { useTexts } from '@/member/texts';
import type { Question, QuestionSet } from '@/services/member/aboutMember';
import type { Envelope } from '@/services/response';
import {
  answersIn,
  changedOver,
  type DisabilityAnswers,
  requestOf,
  shownQuestions,
} from './disabilityAnswers';
import { Editor } from './Editor';
import { PersonNumber } from './person';
import { useAnswerEvents } from './useAnswerEvents';

interface DisabilityProps {
  questions: QuestionSet;
  onClose: (isSaved: boolean) => void;
}

/** The plan's questions about living with a disability. All of them can be skipped. */
export function Disability({ questions, onClose }: DisabilityProps) {
  const texts = useTexts('myAccount');
  const { tell, count } = useAnswerEvents();
  const whose = useContext(PersonNumber);
  const [answers, setAnswers] = useFormValue('disabilityAnswers', answersIn(questions));
  // Each change goes through here, so that `touched` stays complete. The Set keeps an id from
  // being listed twice: changing a, b and then a again gives [a, b].
  const change = (id: string, next: Partial<DisabilityAnswers>) =>
    setAnswers({ ...answers, ...next, touched: [...new Set([...answers.touched, id])] });

  const [isChecked, setChecked] = useState(false);
  const given = requestOf(questions, answers);
  // Looks at `chosen` alone, so ticks don't count here. An empty string, as left by a cleared text
  // field, is no answer either.
  const isAnswered = Object.values(answers.chosen).some(Boolean);
  // With nothing touched but an answer present, the form closes as not saved. With nothing touched
  // and no answer, or with nothing to send, it stays open. In each of these cases undefined keeps
  // Editor from sending, and the events are logged only when there is a request.
  const request = () => {
    setChecked(true);
    if (!answers.touched.length && isAnswered) onClose(false);
    if (!answers.touched.length || !given.length) return undefined;
    tell('EDIT_DISABILITY_STATUS_SAVE');
    count('disability status');
    return { request: given };
  };
  const controlOf = ({ id, code, value = '', answers: options = [] }: Question) => {
    const choose = (answer: string) => change(id, { chosen: { ...answers.chosen, [id]: answer } });
    // The options of this question are separate permissions, stored under the option's own id.
    // That id, not the question's, is also the one that becomes touched.
    if (code === 'Q15b')
      return (
        <>
          <AppText>{value}</AppText>
          {options.map(option => {
            const key = option.id ?? '';
            return (
              <CheckBox
                key={key}
                isChecked={answers.allowed[key] === true}
                onChange={isAllowed => change(key, { allowed: { ...answers.allowed, [key]: isAllowed } })}
              >
                {option.value ?? ''}
              </CheckBox>
            );
          })}
        </>
      );
    // An entry in `ticked` is what makes this a question with several answers. An empty list
    // counts too, so the boxes remain when the last tick is removed.
    const several = answers.ticked[id];
    if (several)
      return (
        <>
          <AppText>{value}</AppText>
          {options.map(({ id: key = '', value: label = '' }) => (
            <CheckBox
              key={key}
              isChecked={several.includes(key)}
              onChange={isChecked => {
                // Taking the key out first means it can't be in the list twice. From [a, b],
                // ticking c gives [a, b, c] and unticking a gives [b].
                const others = several.filter(other => other !== key);
                change(id, { ticked: { ...answers.ticked, [id]: isChecked ? [...others, key] : others } });
              }}
            >
              {label}
            </CheckBox>
          ))}
        </>
      );
    // A question without options is answered in the member's own words, stored in `chosen` like
    // the picked option of the radio buttons below.
    if (!options.length)
      return <AppInput label={value} value={answers.chosen[id] ?? ''} onChangeText={choose} />;
    return (
      <RadioButtons
        title={value}
        options={options.map(option => ({ value: option.id ?? '', label: option.value ?? '' }))}
        selected={answers.chosen[id]}
        onSelect={choose}
      />
    );
  };
  return (
    <Editor
      creator={myAccount.actions.updateDisabilityRequest}
      isChanged={answers.touched.length > 0}
      request={request}
      others={{
        look: whose
          ? myAccount.actions.dependentAnswersRequest({ personNumber: whose, dependentPersonFlag: true })
          : myAccount.actions.actionMyAccountRELDRequest({}),
        // The set is matched by id, because the answer holds other sets as well. If it isn't among
        // them, the request made before loading is sent as it was.
        into: (earlier, { data }: Envelope<QuestionSet[]>) => {
          const newest = data?.find(({ id }) => id === questions.id);
          return newest ? { request: requestOf(newest, changedOver(newest, answers)) } : earlier;
        },
      }}
      onClose={onClose}
    >
      <View style={styles.questions}>
        {shownQuestions(questions, answers).map(question => (
          <View key={question.id}>
            {question.title ? <AppText variant="heading">{question.title}</AppText> : null}
            {controlOf(question)}
          </View>
        ))}
      </View>
      {isChecked && !given.length && !isAnswered ? <ErrorMessage>{texts.answerMissing}</ErrorMessage> : null}
    </Editor>
  );
}

const styles = StyleSheet.create({ questions: { gap: 20 } });
