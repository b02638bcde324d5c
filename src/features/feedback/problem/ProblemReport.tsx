import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { AppInput } from '@/components/form/AppInput';
import { RadioButtons } from '@/components/form/RadioButtons';
import { useIsHere } from '@/components/form/useIsHere';
import { EmergencyCard } from '@/components/outside/EmergencyCard';
import { AppHeader } from '@/components/page/AppHeader';
import { Inert } from '@/components/page/Inert';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { myAccount } from '@/member/account';
import { useTexts } from '@/member/texts';
import { useTrackPress } from '@/member/useTrackPress';
import { useAnswer } from '@/module/useAnswer';
import { sendEvent } from '@/services/analytics';
import { referenceOf } from '@/services/member/storedFile';
import { SendReport } from '../SendReport';
import { feedback } from '../state';
import { CHOSEN, useReport } from '../useReport';
import { useSituation } from '../useSituation';
import { usePictureUpload } from './usePictureUpload';
import { contactLanguage, wayToReach } from './wayToReach';

const PROBLEMS = ['radioOption1', 'radioOption2', 'radioOption3', 'radioOption4'] as const;
type Problem = (typeof PROBLEMS)[number];

const UNKNOWN = 'N/A';
const LONGEST = 1000;

/** Something in the app doesn't work, or can't be found. */
export default function ProblemReport({ picture }: { picture?: string }) {
  const texts = useTexts('feedback');
  const situation = useSituation();
  const trackPress = useTrackPress();
  const preferences = useAnswer(myAccount, myAccount.calls.getPreferencesInfo, {}, { takesHeld: true });
  const languages = useAnswer(myAccount, myAccount.calls.getUserLanguagePreference, {}, { takesHeld: true });
  const languageOf = (kind: Parameters<typeof contactLanguage>[1]) =>
    contactLanguage(languages.answer?.data, kind) ?? UNKNOWN;
  const isHere = useIsHere();
  const upload = usePictureUpload(picture);
  const [problem, setProblem] = useState<Problem>();
  const [other, setOther] = useState('');
  const [message, setMessage] = useState('');
  const [isChecked, setChecked] = useState(false);
  const isOther = problem === 'radioOption4';
  const isOtherMissing = isOther && !other.trim();
  const sending = useReport(feedback.actions.actionSubmitGenericFeedbackRequest, Boolean(problem || message));
  const choose = (chosen: Problem) => {
    sendEvent('Support Feedback Tool Page', 'Radio box scenario', 'user clicked on radioBox');
    trackPress({ ...CHOSEN, subSubCapability: texts[chosen] });
    setProblem(chosen);
    if (chosen !== 'radioOption4') setOther('');
  };
  const send = async () => {
    sendEvent(
      'Support Feedback Tool Page',
      'Submitting Support feedback Scenario',
      'user clicked on submit feedback',
    );
    setChecked(true);
    if (!problem || isOtherMissing) return;
    trackPress({
      capability: 'FEEDBACKLOOP_SUPPORT_BUTTON',
      subCapability: 'SHARE_DETAILS',
      subSubCapability: 'SUBMIT_REQUEST',
    });
    const stored = await upload.stored();
    // Whoever has left meanwhile has given the report up.
    if (!isHere.current) return;
    return sending.send({
      feedbackRequest: {
        message: message.trim(),
        reasonCode: '',
        subject: `${texts[problem]}; ${other.trim()}`,
        feedbackloopRequestDetails: {
          ...situation,
          languagePreferenceWritten: languageOf('preferenceWritten'),
          languagePreferenceSpoken: languageOf('preferenceSpoken'),
          communicationPreference: wayToReach(preferences.answer?.data) ?? UNKNOWN,
          imageURL: stored?.url ?? '',
        },
        uploadFileMetadata: stored?.id ? [referenceOf(stored)] : [],
      },
    });
  };
  return (
    <>
      <AppHeader text={texts.header} />
      <Screen bottom={<SendReport sending={sending} onSend={send} />}>
        <EmergencyCard hasNurse />
        <AppText variant="title">{texts.problemTitle}</AppText>
        <Inert isInert={upload.isAwaited || sending.isResting} style={styles.form}>
          <RadioButtons
            options={PROBLEMS.map(value => ({ value, label: texts[value] }))}
            selected={problem}
            onSelect={choose}
            error={isChecked && !problem ? texts.choose : undefined}
            contentUnder={value =>
              value === 'radioOption4' && isOther ? (
                <AppInput
                  label={texts.whatElse}
                  value={other}
                  onChangeText={setOther}
                  error={isChecked && isOtherMissing ? texts.whatElseMissing : undefined}
                />
              ) : null
            }
          />
          <AppInput
            label={texts.inYourWords}
            value={message}
            onChangeText={setMessage}
            maxLength={LONGEST}
            multiline
            isShort
          />
          {picture ? (
            <AppText variant="note">{upload.isLost ? texts.pictureIsLost : texts.pictureGoesToo}</AppText>
          ) : null}
        </Inert>
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({ form: { gap: 20 } });
