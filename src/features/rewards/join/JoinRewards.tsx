/*
 * Shows one modal whose content follows a page number: page 0 holds the terms and the join button,
 * and the later pages hold the tips. Joining sends a request and moves on to page 1 only when that
 * is reported as done, for which hasJoined reads the store. The buttons, the dots and the logged
 * events depend on the same number. Moving past either end of the tips, declining or dismissing
 * all leave through onClose.
 */
import CalendarCheck from 'lucide-react-native/icons/calendar-check';
import CreditCard from 'lucide-react-native/icons/credit-card';
import Gift from 'lucide-react-native/icons/gift';
import History from 'lucide-react-native/icons/history';
import ListChecks from 'lucide-react-native/icons/list-checks';
import PartyPopper from 'lucide-react-native/icons/party-popper';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useStore } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { Dots } from '@/components/cards/Dots';
import { AppModal } from '@/components/feedback/AppModal';
import { showAlert } from '@/components/feedback/showAlert';
import { CheckBox } from '@/components/form/CheckBox';
import { useChange } from '@/components/form/useChange';
import { useAnnouncement } from '@/components/text/useAnnouncement';
import { useTexts } from '@/member/texts';
import { rewardsDigital } from '../state';
import { useJoinEvents } from './useJoinEvents';

const { getNewRewardsInitRequest, putRewardsActivationRequest } = rewardsDigital.actions;

/**
 * A missing answer, or one without rules, counts as not joined, because the optional chain then
 * gives undefined.
 */
const hasJoined = (root: object) =>
  rewardsDigital.read(root).newRewardsInitSuccess?.data?.rules?.rewardsActivated === 'edit';

interface JoinRewardsProps {
  onTerms: () => void;
  onClose: () => void;
}

/** Asks the member to accept the terms, joins the programme, and then shows five tips, which can be skipped. */
export function JoinRewards({ onTerms, onClose }: JoinRewardsProps) {
  const texts = useTexts('rewards');
  const { getState } = useStore<object>();
  const events = useJoinEvents();
  const { isSending, change } = useChange();
  const [page, setPage] = useState(0);
  const [isAccepted, setAccepted] = useState(false);

  // The order matters: index 0 must stay the terms page, since a page of 0 is tested as false
  // throughout, and index 1 must be the first tip.
  const pages = [
    { picture: Gift, title: texts.joinTitle, message: texts.joinText },
    { picture: PartyPopper, title: texts.tipStartTitle, message: texts.tipStartText },
    { picture: CalendarCheck, title: texts.tipPointsTitle, message: texts.tipPointsText },
    { picture: ListChecks, title: texts.tipActivitiesTitle, message: texts.tipActivitiesText },
    { picture: CreditCard, title: texts.tipCardTitle, message: texts.tipCardText },
    { picture: History, title: texts.tipHistoryTitle, message: texts.tipHistoryText },
  ];
  // With these six entries, last is 5, which is also the number of dots. Page 1 lights position 0
  // and page 5 lights position 4.
  const last = pages.length - 1;
  const shown = pages[page];
  // The hook runs on each render, but gets no arguments on page 0, so only the tips are passed on
  // to be announced.
  useAnnouncement(...(page ? [shown?.title, shown?.message] : []));

  const tellProblem = (message: string) => showAlert({ title: texts.rewardsAlertTitle, message });
  const { serviceError } = useTexts('general');
  const join = async () => {
    // Read from the store at the moment of the press. Without a stored init answer, the member
    // gets the same alert as for an unticked box, and nothing is sent or logged.
    const isKnown = rewardsDigital.read(getState()).newRewardsInitSuccess;
    if (!isAccepted || !isKnown) return tellProblem(texts.acceptTou);
    events.join();
    const isDone = await change({
      request: putRewardsActivationRequest(),
      look: getNewRewardsInitRequest({}),
      isDone: hasJoined,
    });
    // An undefined result leaves the member on page 0 without an alert; another falsy result shows
    // the general service error.
    if (isDone) setPage(1);
    else if (isDone !== undefined) tellProblem(serviceError);
  };
  const next = () => {
    events.next(page, last);
    if (page < last) return setPage(page + 1);
    events.end();
    onClose();
  };
  // Serves both the decline button on page 0 and the link on the tips. From page 3 it goes to page
  // 2; from page 1 it closes, so the terms page never returns after joining.
  const back = () => {
    events.back(page);
    if (page > 1) return setPage(page - 1);
    events.end();
    onClose();
  };
  // Dismissing is ignored while the request is being sent, so that the modal is still there to
  // show the first tip or the error.
  const close = () => {
    if (isSending) return;
    events.close(page);
    onClose();
  };
  return (
    <AppModal
      isVisible
      closable
      {...shown}
      onDismiss={close}
      buttons={
        page
          ? [
              { title: page === last ? texts.tipsDone : texts.nextTip, onPress: next },
              { kind: 'link', title: page > 1 ? texts.previousTip : texts.skipTips, onPress: back },
            ]
          : [
              { title: texts.joinButton, onPress: join },
              { kind: 'outlined', title: texts.notNowButton, disabled: isSending, onPress: back },
            ]
      }
    >
      {page ? (
        <Dots count={last} position={page - 1} />
      ) : (
        <>
          <CheckBox isChecked={isAccepted} onChange={setAccepted} disabled={isSending}>
            {texts.joinTerms}
          </CheckBox>
          <AppButton
            kind="smallLink"
            style={styles.terms}
            title={texts.tutorialTermsAndCond}
            disabled={isSending}
            onPress={() => {
              onClose();
              onTerms();
            }}
          />
        </>
      )}
    </AppModal>
  );
}

/** Aligned with the checkbox's text above. */
const styles = StyleSheet.create({ terms: { alignSelf: 'flex-start', marginTop: -15, marginLeft: 34 } });
