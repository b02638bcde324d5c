/*
 * Lets a member write and send the appeal of one claim. `useForm` keeps the text and the
 * `hadFiles` flag under the claim's id, `useAttachments` holds the files themselves, and
 * `useSendAppeal` sends both and reports how that went. Its `state` then decides which banner and
 * which button stand at the bottom.
 */
import { StyleSheet } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AppInput } from '@/components/form/AppInput';
import { SendingShare } from '@/components/form/SendingBar';
import { useForm } from '@/components/form/useForm';
import { AppHeader } from '@/components/page/AppHeader';
import { Inert } from '@/components/page/Inert';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { Facts } from '@/components/text/Facts';
import { formatDate } from '@/format/formatDate';
import { fullName } from '@/format/people';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import type { ClaimDetails } from '@/services/member/claims';
import { Attachments } from './Attachments';
import { Paperless } from './Paperless';
import { useAttachments } from './useAttachments';
import { useSendAppeal } from './useSendAppeal';

/** The device doesn't store photos and documents, only whether there were any. */
const NOTHING = { comments: '', hadFiles: false };

interface AppealFormProps {
  claimId: string;
  claim: ClaimDetails['claimDetails'];
  provider: string;
  /**
   * Called when the appeal has been sent, just before the member sees the confirmation.
   */
  onSent: () => void;
}

/** The member explains why a claim should be paid, and attaches documents that prove it. */
export function AppealForm({ claimId, claim, provider, onSent }: AppealFormProps) {
  const texts = useTexts('claims');
  const { claimNumber } = useTexts('appeals');
  const { tryAgain } = useTexts('general');
  const language = useLanguage();
  // The claim's id keeps the forms apart, so words written about one claim don't turn up in the
  // appeal of another.
  const { values, field, change, check } = useForm(NOTHING, [], { about: claimId });
  // `hadFiles` is kept with the text and outlives the files. If it is true while no files are
  // held, they were lost with an earlier visit, and a banner asks the member to add them again.
  const attachments = useAttachments(hadFiles => change({ hadFiles }));
  const hasFiles = attachments.files.length > 0;
  // Files count as a beginning even without a text. `hadFiles` doesn't, because nothing is left of
  // those files that could be lost.
  const hasBegun = values.comments !== '' || hasFiles;
  const { send, findOut, state, progress, isResting, hasAppealed } = useSendAppeal({
    claimId,
    claim,
    isWritten: hasBegun,
    hasFiles,
    onSent,
  });

  const submit = () => {
    // The reason is the only thing required, so an appeal without files passes.
    const isComplete = check([
      { fails: ({ comments }) => !comments, message: texts.appealReasonMissing, fields: ['comments'] },
    ]);
    if (!isComplete) return;
    // Each entry pairs the picked file with its version in the plan's format, and only the latter
    // is sent.
    return send(
      values.comments,
      attachments.files.map(({ attachment }) => attachment),
    );
  };

  const written = (day?: string | Date) => formatDate(day, 'medium', { language });
  // After an unknown outcome the button calls `findOut` and not `submit`, since the appeal may
  // have arrived and another sending could repeat it. A refusal keeps the send button, and its
  // message depends on `hasAppealed`: a plan that already has an appeal of this claim is no error
  // for the member.
  return (
    <>
      <AppHeader text={texts.appealClaim} hideMenu />
      <Screen
        bottom={
          <>
            {state === 'refused' && hasAppealed ? (
              <MessageBanner>{texts.appealedBefore}</MessageBanner>
            ) : null}
            {state === 'refused' && !hasAppealed ? (
              <MessageBanner level="error" title={texts.appealNotSent}>
                {texts.appealNotSentMessage}
              </MessageBanner>
            ) : null}
            {state === 'unknown' ? (
              <MessageBanner level="warning">{texts.appealUnknown}</MessageBanner>
            ) : null}
            <SendingShare progress={progress} />
            {state === 'unknown' ? (
              <AppButton title={tryAgain} onPress={findOut} />
            ) : (
              <AppButton title={texts.sendAppeal} onPress={submit} />
            )}
          </>
        }
      >
        <AppText variant="heading">{provider}</AppText>
        <Card>
          <Facts
            facts={[
              [texts.appealDate, written(new Date())],
              [texts.claimServiceDate, written(claim.svcFromDt)],
              [claimNumber, claim.claimNb],
              [texts.claimPatient, fullName({ firstName: claim.memberFname, lastName: claim.memberLname })],
              [texts.conditionsDiagnosis, claim.diagnosisDescription],
            ]}
          />
        </Card>
        <Inert isInert={isResting} style={styles.form}>
          <AppInput
            label={texts.appealReason}
            hint={texts.appealReasonHint}
            multiline
            {...field('comments')}
          />
          {values.hadFiles && !hasFiles ? <MessageBanner>{texts.addFilesAgain}</MessageBanner> : null}
          <Attachments {...attachments} />
          <Paperless />
        </Inert>
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({ form: { gap: 15 } });
