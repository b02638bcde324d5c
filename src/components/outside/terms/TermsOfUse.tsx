import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useTexts } from '@/member/texts';
import { login } from '@/session/login';
import { AppButton } from '../../buttons/AppButton';
import { DualButtons } from '../../buttons/DualButtons';
import { showAlert } from '../../feedback/showAlert';
import { CheckBox } from '../../form/CheckBox';
import { ErrorMessage } from '../../form/ErrorMessage';
import { PageState } from '../../page/PageState';
import { AppText } from '../../text/AppText';
import { useAnnouncement } from '../../text/useAnnouncement';
import { GENERATIONS, type TermsGeneration, type TermsKind } from './kinds';
import { TermsText } from './TermsText';
import { useConsent } from './useConsent';
import { useTermsText } from './useTermsText';

interface TermsOfUseProps {
  touType: TermsKind;
  /** The back end's name for these terms, such as "Email". */
  touText?: string;
  /** "MWS": the older platform, which has first terms of its own. */
  appId?: string;
  generation?: TermsGeneration;
  /** They are on a page of their own. */
  fillsPage?: boolean;
  /** For hosts that store the check mark themselves. */
  touCheckBoxValue?: boolean;
  touCheckedButton?: (isChecked: boolean) => void;
  /** Called with the kind if nothing had to be saved, and without it after the answer was saved. */
  onAcceptPress: (touType?: TermsKind) => void;
  onDeclinePress?: (touType?: TermsKind) => void;
  /** The terms couldn't be shown, and the member has closed the message about it. */
  onDismissPress?: () => void;
  /** The title of the button that closes that message; "OK" by default. */
  dismissTitle?: string;
  /** The answer couldn't be saved. Without this, an error is shown here, and the member can try again. */
  onFailure?: () => void;
}

const TICKED: readonly TermsKind[] = ['INITIAL_LOGIN_TOU', 'EMAIL_TOU', 'SMS_TOU'];

/** Shows terms and lets the member accept or decline them. For a window or a page. */
export function TermsOfUse(props: TermsOfUseProps) {
  const {
    touType,
    touText = '',
    appId,
    onAcceptPress,
    onDeclinePress,
    onDismissPress,
    onFailure,
    fillsPage,
  } = props;
  const generation = GENERATIONS[props.generation ?? 'current'];
  const texts = useTexts('tou');
  const { agree, disagree } = useTexts('login');
  const { ok } = useTexts('general');
  const dispatch = useDispatch();

  const isFirst = touType === 'INITIAL_LOGIN_TOU';
  const isOlderPlatform = isFirst && appId === 'MWS';
  const isSaved = isFirst && !isOlderPlatform;
  const terms = useTermsText({ ...generation, touType, touText, isOlderPlatform });

  const [ownTick, setOwnTick] = useState(false);
  const { touCheckBoxValue: isTicked = ownTick, touCheckedButton: tick = setOwnTick } = props;
  const [isRead, setRead] = useState(false);
  const [wasReminded, setReminded] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const save = useConsent(touType, {
    agreed: onAcceptPress,
    declined: () => onDeclinePress?.(),
    failed: onFailure ?? (() => setFailed(true)),
  });

  const answer = (consent: boolean) => {
    setFailed(false);
    return save(consent, terms.version);
  };
  const accept = () => {
    if (isSaved) return answer(true);
    if (isOlderPlatform) dispatch(login.actions.sendConfirm());
    else if (TICKED.includes(touType) && !isTicked) {
      setReminded(true);
      return showAlert({ title: texts.termsOfUseHeader, message: texts.clicktheCheckbox });
    }
    onAcceptPress(touType);
  };
  const decline = () => {
    if (!isSaved || generation.declinesAtOnce) onDeclinePress?.(touType);
    return isSaved ? answer(false) : undefined;
  };

  const mayAgree = isRead || (generation.tickIsEnough && isTicked);
  const lacksTick = (isFirst || wasReminded) && !isTicked;
  const isReady = mayAgree && !lacksTick;
  useAnnouncement(isTicked && !mayAgree ? texts.readToTheEnd : null);
  return (
    <View style={[styles.terms, fillsPage && styles.filling]}>
      <AppText variant="title">{texts.termsOfUseHeader}</AppText>
      <PageState state={terms.state} onRetry={terms.load}>
        <TermsText
          title={texts.termsOfUseHeader}
          content={terms.content}
          share={generation.textShare}
          fillsPage={fillsPage}
          onRead={setRead}
        />
        {TICKED.includes(touType) ? (
          <CheckBox isChecked={isTicked} onChange={tick}>
            {texts.iAgree}
          </CheckBox>
        ) : null}
        {hasFailed ? <ErrorMessage>{texts.notSaved}</ErrorMessage> : null}
        {/*
         * Always takes up its space, so that the buttons don't move just before they are pressed. The Tab key stops here,
         * because it skips the disabled button.
         */}
        <AppText
          variant="note"
          tabIndex={isReady ? undefined : 0}
          aria-hidden={isReady}
          style={isReady && styles.hidden}
        >
          {mayAgree ? texts.clicktheCheckbox : texts.readToTheEnd}
        </AppText>
        <DualButtons
          left={{ title: disagree, onPress: decline }}
          right={{ title: agree, onPress: accept, disabled: !isReady }}
        />
      </PageState>
      {terms.state === 'failed' || terms.state === 'refused' ? (
        <AppButton kind="link" title={props.dismissTitle ?? ok} onPress={onDismissPress} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  terms: { gap: 15 },
  filling: { flexGrow: 1 },
  hidden: { opacity: 0 },
});
