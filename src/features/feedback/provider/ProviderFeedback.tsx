/*
 * Collects what is wrong with a provider's entry and sends it as a report. The form holds one
 * problem, the ticked details and a message; `providerReport` turns them and the provider's record
 * into the payload, and `useReport` sends it. Which answers are required depends on the problem:
 * details for 'wrongDetails', a message for 'otherwise', and nothing more for the rest.
 */
import { StyleSheet, View } from 'react-native';
import type { ProviderFacts } from '@/care/selectors';
import { AppInput } from '@/components/form/AppInput';
import { CheckBoxes } from '@/components/form/CheckBox';
import type { FormCheck } from '@/components/form/checkForm';
import { RadioButtons } from '@/components/form/RadioButtons';
import { useForm } from '@/components/form/useForm';
import { EmergencyLine } from '@/components/outside/EmergencyLine';
import { AppHeader } from '@/components/page/AppHeader';
import { Inert } from '@/components/page/Inert';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useTrackPress } from '@/member/useTrackPress';
import { sendEvent } from '@/services/analytics';
import { fill } from '@/texts/fill';
import { SendReport } from '../SendReport';
import { feedback } from '../state';
import { CHOSEN, useReport } from '../useReport';
import { useSituation } from '../useSituation';
import { DETAILS, type Detail, PROBLEMS, type Problem, providerReport } from './providerReport';

interface ProviderFeedbackProps {
  /**
   * May be left out. The form then works with an empty record: the title names no provider, and
   * the facts that would come from the record are sent as empty strings.
   */
  providerDeatails?: ProviderFacts;
  /** The phone number on the provider's page, for records that have none. */
  telephoneNumber?: string;
}

/**
 * The casts widen the types. From the bare values TypeScript would infer a problem that is never
 * set and a list that can hold nothing.
 */
const NOTHING = { problem: undefined as Problem | undefined, details: [] as readonly Detail[], message: '' };
const LONGEST = 1000;

/** Lets members report wrong details, because they often notice first when a doctor has moved or left the network. */
export default function ProviderFeedback({
  providerDeatails: provider = {},
  telephoneNumber,
}: ProviderFeedbackProps) {
  const texts = useTexts('feedback');
  const situation = useSituation();
  const trackPress = useTrackPress();
  const { values, errors, field, change, check } = useForm(NOTHING);
  const { problem, details, message } = values;
  // Ticked details needn't be counted as written, because the boxes only appear once a problem is
  // chosen.
  const sending = useReport(feedback.actions.actionSubmitFeedbackRequest, {
    isWritten: Boolean(problem || message),
  });
  const checks: FormCheck<typeof NOTHING>[] = [
    { fails: () => !problem, message: texts.choose, fields: ['problem'] },
    {
      // The boxes are only shown for this problem, so the rule must not apply to the others:
      // members couldn't meet it.
      fails: () => problem === 'wrongDetails' && !details.length,
      message: texts.chooseDetails,
      fields: ['details'],
    },
    {
      // The label alone says nothing about what is wrong here, so the message is required, and
      // spaces don't count.
      fails: () => problem === 'otherwise' && !message.trim(),
      message: texts.whatElseMissing,
      fields: ['message'],
    },
  ];
  // Logs one choice in two places: as an event with fixed names for the group and box, and as a
  // tracked press with the label that the member saw.
  const count = (group: string, box: string, chosen: string) => {
    sendEvent('Feedback Tool page', `${group} scenario`, `user clicked on ${box}`);
    trackPress({ ...CHOSEN, subSubCapability: chosen });
  };
  const choose = (chosen: Problem) => {
    if (chosen === 'wrongDetails') count('First radioBox', 'first radioBox', texts[chosen]);
    else count('Radio box', 'radioBox', texts[chosen]);
    // Choosing another problem clears the ticks. `providerReport` would ignore them, but they
    // would be back if the member returned to 'wrongDetails'.
    change({ problem: chosen, ...(chosen !== 'wrongDetails' && { details: [] }) });
  };
  const tick = (ticked: readonly Detail[]) => {
    // The boxes report the whole new list, so the one that changed has to be found by comparison.
    // If 'addressWrong' was ticked and the list is now 'addressWrong' and 'phoneWrong', the result
    // is 'phoneWrong'. It works the same way when a tick is removed.
    const changed = DETAILS.find(detail => ticked.includes(detail) !== details.includes(detail));
    if (changed) count('first provider radioBox', 'first provider radioBox', texts[changed]);
    change({ details: ticked });
  };
  // The event counts every attempt, while the tracked press follows only when the form is
  // complete.
  const send = () => {
    sendEvent('Feedback Tool page', 'Submitting feedback Scenario', 'user clicked on submit feedback');
    // The second test is for TypeScript, since `providerReport` takes a problem that is defined.
    if (!check(checks) || !problem) return;
    trackPress({
      capability: 'FEEDBACKLOOP_SUGGEST_AN_EDIT',
      subCapability: 'SHARE_DETAILS',
      subSubCapability: 'SUBMIT_REQUEST',
    });
    // The message is trimmed here, so one of nothing but spaces arrives as an empty string and is
    // left out when the copy's text is joined.
    return sending.send(
      providerReport({
        provider,
        telephoneNumber,
        problem,
        details,
        message: message.trim(),
        texts,
        situation,
      }),
    );
  };
  // `isUnanswered` is true for the same problem for which `providerReport` sets `engageEwoc` to
  // false. The two have to change together, or members are told the wrong thing about a reply.
  return (
    <>
      <AppHeader text={texts.header} />
      <Screen bottom={<SendReport sending={sending} onSend={send} isUnanswered={problem === 'otherwise'} />}>
        <EmergencyLine />
        <AppText variant="title">
          {provider.displayName
            ? fill(texts.providerTitle, { name: provider.displayName })
            : texts.anyProvider}
        </AppText>
        <Inert isInert={sending.isResting} style={styles.form}>
          <RadioButtons
            options={PROBLEMS.map(value => ({ value, label: texts[value] }))}
            selected={problem}
            onSelect={choose}
            error={errors.problem}
            contentUnder={value =>
              value === 'wrongDetails' && problem === value ? (
                <View style={styles.details}>
                  <CheckBoxes
                    options={DETAILS.map(detail => ({ value: detail, label: texts[detail] }))}
                    checked={details}
                    onChange={tick}
                    error={errors.details}
                  />
                </View>
              ) : null
            }
          />
          <AppInput label={texts.inYourWords} {...field('message')} maxLength={LONGEST} multiline isShort />
        </Inert>
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({ form: { gap: 20 }, details: { paddingLeft: 36 } });
