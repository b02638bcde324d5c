/*
 * Thanks the member for a report and shows what is known about it. Each prop is optional and adds
 * one thing: the incident's number, the button to the messages or the note about a lost picture.
 * With none of them, the confirmation and the button to leave remain.
 */
import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { fill } from '@/texts/fill';
import type { Filed } from './state';

/** Confirms that the report has been received. */
export default function GenericSuccessScreen(props: Partial<Filed> & { isPictureLost?: boolean }) {
  // hasLetter decides about the way to the messages, so that members without a letter there aren't
  // sent to look for one. isPictureLost doesn't change the success: the report has arrived, only
  // without its picture.
  const { incidentNumber, hasLetter, isPictureLost } = props;
  const texts = useTexts('feedback');
  return (
    <>
      <AppHeader text={texts.header} />
      <Screen
        bottom={
          <>
            <AppButton title={texts.done} onPress={() => NavigationService.goBack()} />
            {hasLetter ? (
              <AppButton
                kind="outlined"
                title={texts.toMessages}
                onPress={() => NavigationService.navigate('messageCenter')}
              />
            ) : null}
          </>
        }
      >
        <AppText variant="title">{texts.sentTitle}</AppText>
        <MessageBanner level="success">{texts.sent}</MessageBanner>
        {incidentNumber ? <AppText>{fill(texts.sentNumber, { number: incidentNumber })}</AppText> : null}
        {isPictureLost ? <AppText>{texts.pictureIsLost}</AppText> : null}
      </Screen>
    </>
  );
}
