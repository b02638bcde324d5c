/*
 * Lists the partners for virtual visits in the older layouts. The vendors come from useVirtualCare
 * and are narrowed to those that KNOWN names for the layout from useModule. That shorter list
 * decides both the state of the page and its cards. Pressing a card hands the vendor's link to
 * leave, which was set up with openWebPage, while the terms from the same hook are drawn beside
 * the screen.
 */
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { EmergencyCard } from '@/components/outside/EmergencyCard';
import { openWebPage } from '@/components/outside/openWebPage';
import { useLeaveApp } from '@/components/outside/useLeaveApp';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { listState } from '@/module/listState';
import { useModule } from '@/navigation/useModule';
import { NurseLine } from '../virtual/NurseLine';
import { useVirtualCare } from '../virtual/useVirtualCare';
import { VendorCard } from '../virtual/VendorCard';
import { textOf, VENDORS, type VendorKey } from '../virtual/vendors';

/** The partners that each older generation supports. */
const KNOWN: Readonly<Record<string, readonly VendorKey[]>> = {
  frog: ['zerozuz', 'teladoc', 'orsenda'],
  navreimagined: ['zerozuz', 'torva', 'teladoc', 'orsenda'],
};

/** Virtual care in the older generations, where the notice about leaving is part of the page. */
export default function OlderVirtualVisit() {
  const texts = useTexts('virtualHealth');
  const { layout } = useModule();
  const { state, retry, vendors } = useVirtualCare();
  const { leave, terms } = useLeaveApp(openWebPage);
  // A layout without an entry in KNOWN gives undefined here, so all vendors are dropped and
  // nothing throws. In frog, for example, torva is filtered out even if useVirtualCare returns it.
  const shown = vendors.filter(vendor => KNOWN[layout]?.includes(vendor));
  // listState gets the filtered list, not vendors, so that the state is judged by the cards that
  // can be drawn.
  return (
    <>
      <AppHeader title="virtualVisit" hideMenu={layout === 'navreimagined'} />
      <Screen>
        <EmergencyCard />
        <PageState
          state={listState(state, shown)}
          title={texts.noVirtualVisits}
          message={texts.noVirtualVisitsText}
          onRetry={retry}
        >
          <AppText variant="title">{texts.virtualVisitsTitle}</AppText>
          <MessageBanner level="warning" title={texts.virtualVisitsBannnerHeader}>
            {`${texts.virtualVisitsBanner01} ${texts.virtualVisitsBanner02}`}
          </MessageBanner>
          {shown.map(vendor => (
            <VendorCard
              key={vendor}
              vendor={vendor}
              onPress={() => leave(textOf(texts, VENDORS[vendor], 'CTALink'))}
            />
          ))}
          <NurseLine />
        </PageState>
      </Screen>
      {terms}
    </>
  );
}
