/*
 * Collects a problem with the app and sends it, with an optional screenshot, as one report.
 * `useForm` holds the answers, `useReport` does the sending, and `usePictureUpload` ships the
 * picture first, because the report has to contain the reference to it. The order in `send`
 * therefore matters: check the form, upload, see whether the member is still here, then send. A
 * lost picture doesn't stop the report.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { AppInput } from '@/components/form/AppInput';
import type { FormCheck } from '@/components/form/checkForm';
import { RadioButtons } from '@/components/form/RadioButtons';
import { useForm } from '@/components/form/useForm';
import { useIsHere } from '@/components/form/useIsHere';
import { EmergencyLine } from '@/components/outside/EmergencyLine';
import { AppHeader } from '@/components/page/AppHeader';
import { Inert } from '@/components/page/Inert';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { myAccount } from '@/member/account';
import { getCommunicationPref } from '@/member/account/preferences';
import { useTexts } from '@/member/texts';
import { useTrackPress } from '@/member/useTrackPress';
import { useAnswer } from '@/module/useAnswer';
import { sendEvent } from '@/services/analytics';
import { SendReport } from '../SendReport';
import { feedback } from '../state';
import { CHOSEN, useReport } from '../useReport';
import { useSituation } from '../useSituation';
import { pictureReference } from './pictureReference';
import { usePictureUpload } from './usePictureUpload';
import { contactLanguage, wayToReach } from './wayToReach';

/**
 * The values are also keys of the feedback texts, so a new problem needs a label there. The fourth
 * one opens a field of its own.
 */
const PROBLEMS = ['radioOption1', 'radioOption2', 'radioOption3', 'radioOption4'] as const;
type Problem = (typeof PROBLEMS)[number];

/**
 * The cast lets the form's type admit a problem later, although none is chosen at first.
 */
const NOTHING = { problem: undefined as Problem | undefined, other: '', message: '' };
const UNKNOWN = 'N/A';
const LONGEST = 1000;
const LONGEST_KIND = 100;

/** The form for reporting that something in the app doesn't work or can't be found. */
export default function ProblemReport({ picture }: { picture?: string }) {
  const texts = useTexts('feedback');
  const situation = useSituation();
  const trackPress = useTrackPress();
  // The answer isn't used here directly. The preferences are read from the store by the selector
  // below.
  useAnswer(myAccount, myAccount.calls.getPreferencesInfo, {}, { takesHeld: true });
  const preferences = useSelector(getCommunicationPref);
  const languages = useAnswer(myAccount, myAccount.calls.getUserLanguagePreference, {}, { takesHeld: true });
  const languageOf = (kind: Parameters<typeof contactLanguage>[1]) =>
    contactLanguage(languages.answer?.data, kind) ?? UNKNOWN;
  const isHere = useIsHere();
  const upload = usePictureUpload(picture);
  const { values, errors, field, change, check } = useForm(NOTHING);
  const { problem, other, message } = values;
  const checks: FormCheck<typeof NOTHING>[] = [
    { fails: () => !problem, message: texts.choose, fields: ['problem'] },
    {
      // An answer of nothing but spaces counts as missing. The other problems need no further
      // words.
      fails: () => problem === 'radioOption4' && !other.trim(),
      message: texts.whatElseMissing,
      fields: ['other'],
    },
  ];
  // A ref and not state, because `send` sets it and `useReport` reads it in the same run, when the
  // report has succeeded. A state value would still be the one from the render in which `send`
  // began.
  const isPictureLost = useRef(false);
  // `other` needn't count as written: its field is only there while the fourth problem is chosen,
  // and then `problem` is set already.
  const sending = useReport(feedback.actions.actionSubmitGenericFeedbackRequest, {
    isWritten: Boolean(problem || message),
    isPictureLost,
  });
  const choose = (chosen: Problem) => {
    sendEvent('Support Feedback Tool Page', 'Radio box scenario', 'user clicked on radioBox');
    trackPress({ ...CHOSEN, subSubCapability: texts[chosen] });
    // Any other choice empties the field under the fourth option. The field disappears, but its
    // text would still end up in the subject.
    change({ problem: chosen, ...(chosen !== 'radioOption4' && { other: '' }) });
  };
  // The event counts every attempt, even one that the check turns down. The tracked press further
  // down counts only complete forms.
  const send = async () => {
    sendEvent(
      'Support Feedback Tool Page',
      'Submitting Support feedback Scenario',
      'user clicked on submit feedback',
    );
    // The check already covers a missing problem. Testing it again tells TypeScript that `problem`
    // is defined from here on.
    if (!check(checks) || !problem) return;
    trackPress({
      capability: 'FEEDBACKLOOP_SUPPORT_BUTTON',
      subCapability: 'SHARE_DETAILS',
      subSubCapability: 'SUBMIT_REQUEST',
    });
    // This doesn't reject. It resolves to undefined without a picture, and also if the upload
    // fails, isn't accepted or takes longer than 20 seconds. When the report is sent again, a
    // picture that was stored before isn't uploaded a second time.
    const stored = await upload.send();
    // Without a picture nothing can be lost, so a missing record only matters if there was one.
    isPictureLost.current = Boolean(picture) && !stored;
    // If the member has left in the meantime, the report isn't sent.
    if (!isHere.current) return;
    // With "A page doesn’t work" and no further words, the subject is "A page doesn’t work; ".
    // `problemMessage` takes the trailing joint off for the copy in the member's messages.
    return sending.send({
      feedbackRequest: {
        message: message.trim(),
        reasonCode: '',
        subject: `${texts[problem]}; ${other.trim()}`,
        feedbackloopRequestDetails: {
          ...situation,
          languagePreferenceWritten: languageOf('preferenceWritten'),
          languagePreferenceSpoken: languageOf('preferenceSpoken'),
          communicationPreference: wayToReach(preferences) ?? UNKNOWN,
          imageURL: stored?.url ?? '',
        },
        uploadFileMetadata: stored?.id ? [pictureReference(stored)] : [],
      },
    });
  };
  return (
    <>
      <AppHeader text={texts.header} />
      <Screen bottom={<SendReport sending={sending} progress={upload.progress} onSend={send} />}>
        <EmergencyLine />
        <AppText variant="title">{texts.problemTitle}</AppText>
        <Inert isInert={upload.isAwaited || sending.isResting} style={styles.form}>
          <RadioButtons
            options={PROBLEMS.map(value => ({ value, label: texts[value] }))}
            selected={problem}
            onSelect={choose}
            error={errors.problem}
            contentUnder={value =>
              value === 'radioOption4' && problem === value ? (
                <AppInput label={texts.whatElse} maxLength={LONGEST_KIND} {...field('other')} />
              ) : null
            }
          />
          <AppInput label={texts.inYourWords} {...field('message')} maxLength={LONGEST} multiline isShort />
          {picture ? <AppText variant="note">{texts.pictureGoesToo}</AppText> : null}
        </Inert>
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({ form: { gap: 20 } });
