/*
 * Shows a card while the store holds a renewal, and nothing otherwise. It has a link for viewing
 * the plan and, if the renewal has words for it, one for paying. Both record the press before they
 * navigate: in analytics, in the home's events and through a dispatched tracking request.
 */
import CalendarCheck from 'lucide-react-native/icons/calendar-check';
import { useSelector, useStore } from 'react-redux';
import { ActionCard } from '@/components/cards/ActionCard';
import { useGoToPage } from '@/links/useGoToPage';
import { dashboard } from '@/member/dashboard';
import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { countedLanguage, sendEvent } from '@/services/analytics';
import { settings } from '@/session/settings';
import { getRenewal } from '../partContents';
import { useHomeEvents } from '../useHomeEvents';

/** Asks members whose plan ends this year to renew it. */
export function Renewal() {
  // Taking the store doesn't subscribe to it, so the language is read at the press and a change of
  // it causes no render.
  const { dispatch, getState } = useStore<object>();
  const { makePayment } = useTexts('dashboard');
  const renewal = useSelector(getRenewal);
  // Without a selected contract the card still works, and the tracking request goes out with both
  // IDs undefined.
  const { cipid, hccId } = useSelector(getCurrentSelectedContract) ?? {};
  const goToPage = useGoToPage();
  const { tell } = useHomeEvents();
  if (!renewal) return null;

  const { words, plan, link } = renewal;
  const record = () => {
    const language = countedLanguage(settings.read(getState()).languagePreference);
    // Anything but 'Y', even a missing indicator, is counted as 'Off'. The tracking request below
    // gets the indicator as it stands.
    const isOnExchange = plan.exchangeIndicator === 'Y';
    sendEvent('cta_click', {
      cta_name: 'View Your 2026 Plan',
      cta_type: `Pre-bill ${isOnExchange ? 'On' : 'Off'}-Exchange Banner`,
      cta_location: 'Dashboard Banner',
      language,
      page_language: language,
    });
    tell({ capability: 'PREBILL', subCapability: 'VIEW_PLAN', subSubCapability: 'REVIEW_PLAN' });
    dispatch(
      dashboard.actions.postEventTrackingRequest({
        cipId: cipid,
        hccId,
        eventId: 'click',
        pageId: 'MWS Home',
        siteDescription: 'Member Website',
        activityId: '102280',
        source: 'Mobile',
        exchangeIndicator: plan.exchangeIndicator,
        aorCode: plan.aorCode,
        agentFirstName: plan.agentFirstName,
        agentMiddleName: plan.agentMiddleName,
        agentLastName: plan.agentLastName,
      }),
    );
  };
  // The recorded label comes from the dashboard's texts, while the visible title comes from the
  // renewal, so the two may differ.
  const pay = () => {
    record();
    goToPage({ on: 'link', key: 'Payments', event: { label: makePayment } });
  };
  const viewPlan = () => {
    record();
    goToPage({ on: 'card', link, type: 'preBill' });
  };
  return (
    <ActionCard
      fillsRow
      icon={CalendarCheck}
      title={words.title}
      text={words.description}
      links={[
        ...(words.makePayment ? [{ title: words.makePayment, onPress: pay }] : []),
        { title: words.viewPlan, onPress: viewPlan },
      ]}
    />
  );
}
