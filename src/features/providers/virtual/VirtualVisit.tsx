/*
 * Shows the partners for video visits and handles every way into and out of the page.
 * useVirtualCare supplies the load state, the partners and the plan checks. Once the data is
 * shown, a visit that came from a link is either counted or sent on to another page, at most once.
 * Partner cards lead to a disclaimer first, and the mental health card leads to the list of
 * therapists.
 */
import Brain from 'lucide-react-native/icons/brain';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useSelector } from 'react-redux';
import { useWantedEvent } from '@/care/useFindCareEvent';
import { ActionCard } from '@/components/cards/ActionCard';
import { EmergencyCard } from '@/components/outside/EmergencyCard';
import { AppHeader } from '@/components/page/AppHeader';
import { ColorStrip } from '@/components/page/ColorStrip';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { getLanguageContent, useTexts } from '@/member/texts';
import { listState } from '@/module/listState';
import { NavigationService } from '@/navigation/NavigationService';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import { NurseLine } from './NurseLine';
import { useVirtualCare } from './useVirtualCare';
import { VendorCard } from './VendorCard';
import { VirtualHero } from './VirtualHero';
import { textOf, VENDORS, type VendorKey } from './vendors';

interface VirtualVisitProps {
  /** All external links have this parameter, which may be empty, and those of their campaign. */
  reason?: string;
  /**
   * The rest parameter of the component gathers these, such as utm_source, into one object that is
   * sent along with the deep link event.
   */
  [campaign: `utm_${string}`]: string | undefined;
}

/** The partners for video visits, with links. */
export default function VirtualVisit({ reason, ...campaign }: VirtualVisitProps) {
  const texts = useTexts('virtualHealth');
  const content = useSelector(getLanguageContent);
  const { navigate, pop } = useModule<CareScreens>();
  const tell = useWantedEvent();
  const { state, retry, vendors, startsOn, mentalHealth, isForOthers } = useVirtualCare();
  // Compares with undefined because the parameter may be empty: a link with reason '' still counts
  // as a link.
  const isLinked = reason !== undefined;
  // A ref keeps the decision across renders without causing another one. If a retry takes the
  // state back to loading and then to shown, nothing is counted or replaced twice.
  const isDecided = useRef(false);

  // Each step is reported through tell. The general click event is added only when a button label
  // is given, so the deep link, which nobody pressed, doesn't count as a click.
  const count = (step: string, buttonLabel?: string, more?: object) => {
    if (buttonLabel) sendEvent('link_click', { link_type: 'button', link_text: buttonLabel });
    tell('VIRTUAL_HEALTH', step, more);
  };
  // As an effect event it reads the isForOthers and campaign of the latest render, although the
  // effect below depends on the state alone.
  const decide = useEffectEvent(() => {
    if (!isLinked || isDecided.current) return;
    isDecided.current = true;
    // Replaces this page instead of opening another on top, so going back doesn't return to it. In
    // this case no deep link is counted.
    if (isForOthers) NavigationService.replace('interstitial');
    else count('DEEP_LINK', undefined, campaign);
  });
  // Waits for 'shown' because isForOthers is false until the answers it needs have arrived.
  // Deciding earlier would settle on the wrong branch for good.
  useEffect(() => {
    if (state === 'shown') decide();
  }, [state]);

  // A page opened from a link may have nothing of the app beneath it, so going back leads home
  // instead of popping.
  const goBack = () => {
    count('BACK', 'BACK');
    if (isLinked) NavigationService.navigate('home');
    else pop();
  };
  const leave = (key: VendorKey) => {
    const vendor = VENDORS[key];
    // Only some entries of VENDORS have a logo, and their exact types don't share the field, hence
    // the check with 'in'.
    const logo = 'logo' in vendor ? vendor.logo : undefined;
    navigate('Disclaimer', {
      link: textOf(texts, vendor, 'CTALink'),
      content: content[vendor.section],
      logo,
    });
  };
  // Runs only from the card that is rendered when mentalHealth exists. The optional chaining is
  // there for the types. The parent code is categoryCode, or displayCode if that is null or
  // undefined.
  const seeTherapists = () => {
    count('VH_SEE_MY_OPTIONS', texts.virtualVisitsMentalHealthCTA);
    navigate('behavioralHealthDetail', {
      title: mentalHealth?.triageCategoryType,
      categories: mentalHealth?.triageCategories,
      parentCode: mentalHealth?.categoryCode ?? mentalHealth?.displayCode,
    });
  };
  return (
    <>
      <AppHeader title="virtualVisit" onBack={goBack} hideMenu />
      <ColorStrip thickness={4} />
      <Screen>
        <EmergencyCard />
        <PageState
          state={listState(state, vendors)}
          title={texts.noVirtualVisits}
          message={texts.noVirtualVisitsText}
          onRetry={retry}
        >
          <VirtualHero startsOn={startsOn} />
          {vendors.map(key => (
            <VendorCard key={key} vendor={key} onPress={() => leave(key)} />
          ))}
          {mentalHealth ? (
            <ActionCard
              icon={Brain}
              title={texts.virtualVisitsMentalHealthTitle}
              text={texts.virtualVisitsMentalHealthText}
              links={[{ title: texts.virtualVisitsMentalHealthCTA, onPress: seeTherapists }]}
            />
          ) : null}
          <NurseLine />
        </PageState>
      </Screen>
    </>
  );
}
