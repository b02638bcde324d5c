/*
 * Draws the widgets that tell a member something: emergency cards, banners, state marks, a tip, a
 * modal and the page states. Nearly everything is fixed, and the only state is whether the modal
 * is open. The right one of the two buttons opens it, and dismissing or cancelling closes it.
 */
import Phone from 'lucide-react-native/icons/phone';
import { useState } from 'react';
import { DualButtons } from '../buttons/DualButtons';
import { AppModal } from '../feedback/AppModal';
import { InfoTip } from '../feedback/InfoTip';
import { MessageBanner } from '../feedback/MessageBanner';
import { showAlert } from '../feedback/showAlert';
import { EmergencyCard } from '../outside/EmergencyCard';
import { EmergencyLine } from '../outside/EmergencyLine';
import { PageState } from '../page/PageState';
import { AppText } from '../text/AppText';
import { HtmlViewer } from '../text/HtmlViewer';
import { StateMark } from '../text/StateMark';

/**
 * The bracketed firstName has to match a key of the places given to HtmlViewer below, where it
 * stands for 'Ada'. The tags cover a heading, bold, italics, a link and a list, so a change to the
 * viewer can be seen on one sample. The string also contains the line break and the spaces before
 * the link.
 */
const html = `<h2>What it covers</h2><p>Ask <b>[firstName]</b> about <i>physical therapy</i>, or
  <a href="https://example.com">read more</a>.</p><ul><li>30 visits</li><li>No copay</li></ul>`;

/**
 * Many handlers are empty functions: closing the error banner or retrying the failed page changes
 * nothing here, because no state stands behind them.
 */
export function MessageWidgets() {
  // "Call now" doesn't touch this value, so the modal is still marked as visible when the alert is
  // requested.
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <EmergencyCard hasNurse />
      <EmergencyLine />
      <MessageBanner level="error" title="Why it was denied" onClose={() => {}}>
        The plan needs a prior authorization for this scan.
      </MessageBanner>
      <MessageBanner level="warning">Check the number below, then try again.</MessageBanner>
      <MessageBanner level="success" link={{ title: 'See your care team', onPress: () => {} }}>
        Dr. Okafor is on your care team.
      </MessageBanner>
      <MessageBanner>
        <HtmlViewer value={html} places={{ firstName: 'Ada' }} />
      </MessageBanner>
      <StateMark is="good">Confirmed</StateMark>
      <StateMark is="waiting">Not confirmed yet</StateMark>
      <StateMark is="wrong">Not paid</StateMark>
      <AppText variant="bodyBold">Deductible</AppText>
      <InfoTip title="Deductible">What you pay each year before your plan starts to pay.</InfoTip>
      <DualButtons left={{ title: 'Cancelar' }} right={{ title: 'Ayuda', onPress: () => setOpen(true) }} />
      <AppModal
        isVisible={isOpen}
        picture={Phone}
        title="Do you need help?"
        message="Call us every day from 8 a.m. to 8 p.m."
        closable
        onDismiss={() => setOpen(false)}
        buttons={[
          { title: 'Call now', onPress: () => showAlert({ title: '1-800-555-0100' }) },
          { title: 'Cancel', kind: 'outlined', onPress: () => setOpen(false) },
        ]}
      />
      <PageState state="loading" />
      <PageState state="failed" onRetry={() => {}} />
      <PageState state="refused" />
      <PageState
        state="empty"
        title="No messages yet"
        message="Ask a question about a claim, a bill or your coverage."
        action={{ title: 'Write a message', onPress: () => {} }}
      />
    </>
  );
}
