import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { showAlert } from '@/components/feedback/showAlert';
import { AppInput } from '@/components/form/AppInput';
import { useForm } from '@/components/form/useForm';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { formatDate } from '@/format/formatDate';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useHardwareBack } from '@/native/useHardwareBack';
import { useModule } from '@/navigation/useModule';
import type { ClaimDetails } from '@/services/member/claims';
import { Facts } from '../../details/Facts';
import { Attachments } from './Attachments';
import { Paperless } from './Paperless';
import { useAttachments } from './useAttachments';
import { useSendAppeal } from './useSendAppeal';

interface AppealFormProps {
  claim: ClaimDetails['claimDetails'];
  provider: string;
  onSent: () => void;
}

/** The member tells why a claim should be paid, and adds what proves it. */
export function AppealForm({ claim, provider, onSent }: AppealFormProps) {
  const texts = useTexts('claims');
  const { claimNumber } = useTexts('appeals');
  const { discardMessage, discard, keepWriting } = useTexts('tabBar');
  const language = useLanguage();
  const { pop } = useModule();
  const { values, field, check } = useForm({ comments: '' });
  const attachments = useAttachments();
  const { send, problem } = useSendAppeal(claim, onSent);

  const submit = () =>
    check([
      { fails: ({ comments }) => !comments, message: texts.appealReasonMissing, fields: ['comments'] },
    ]) &&
    send(
      values.comments,
      attachments.files.map(({ attachment }) => attachment),
    );

  const hasBegun = values.comments !== '' || attachments.files.length > 0;
  const askToLeave = () => {
    showAlert({
      title: texts.leaveAppeal,
      message: discardMessage,
      buttons: [
        { title: keepWriting, cancels: true },
        { title: discard, onPress: () => pop() },
      ],
    });
    return true;
  };
  useHardwareBack(askToLeave, hasBegun);

  const written = (day?: string | Date) => formatDate(day, 'medium', { language });
  return (
    <>
      <AppHeader text={texts.appealClaim} onBack={hasBegun ? askToLeave : undefined} hideMenu />
      <Screen
        bottom={
          <>
            {problem ? (
              <MessageBanner level="error" title={texts.appealNotSent}>
                {problem}
              </MessageBanner>
            ) : null}
            <AppButton title={texts.sendAppeal} onPress={submit} />
          </>
        }
      >
        <AppText variant="title">{provider}</AppText>
        <Card>
          <Facts
            facts={[
              [texts.appealDate, written(new Date())],
              [texts.claimServiceDate, written(claim.svcFromDt)],
              [claimNumber, claim.claimNb],
              [texts.conditionsDiagnosis, claim.diagnosisDescription],
            ]}
          />
        </Card>
        <AppInput label={texts.appealReason} hint={texts.appealReasonHint} multiline {...field('comments')} />
        <Attachments {...attachments} />
        <Paperless />
      </Screen>
    </>
  );
}
