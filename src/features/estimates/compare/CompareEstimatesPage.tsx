/*
 * Asks for a comparison of the given estimates and lays them out side by side, with a card, a bill
 * and one row per part of the treatment. The answer is split in two: estimates with a total go
 * through useTakeOut and become the columns, and those without one are named in banners. Cells in
 * the answer are found by an estimate's position in the full answer, so that position is looked up
 * again for the columns on show. Verdict, price time and the note on partial prices are worked out
 * from the shown estimates, so they follow when one is taken out.
 */
import { useState } from 'react';
import { estimateCalls } from '@/care/calls/estimateCalls';
import { isLowered } from '@/care/costs/planYear';
import { usePriceTime } from '@/care/costs/usePriceTime';
import { useEstimateEvent } from '@/care/estimate/useEstimateEvent';
import { myCareTeam } from '@/care/state';
import { useCareName } from '@/care/useCareName';
import { useFindCareEvent } from '@/care/useFindCareEvent';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { PageState } from '@/components/page/PageState';
import { useIsWide } from '@/components/page/useIsWide';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import type { ComparedEstimate, EstimateEntry } from '@/services/member/estimateRecords';
import { fill } from '@/texts/fill';
import { EstimatePage } from '../EstimatePage';
import { totalOf, useCostQuestion } from '../priced';
import { PartlyPriced } from '../results/PartlyPriced';
import { compareQuestion } from './compareQuestion';
import { EstimateBill } from './EstimateBill';
import { EstimateCard } from './EstimateCard';
import { isPartly } from './partly';
import { ServiceRow } from './ServiceRow';
import { Row, SideBySide } from './SideBySide';
import { useIsWhole } from './useIsWhole';
import { PAGE, useTakeOut } from './useTakeOut';
import { verdictOn } from './verdict';

interface CompareEstimatesPageProps {
  carePathId: string;
  carePathName: string;
  categoryName?: string;
  /**
   * Sent unchanged as the estimateDetails of the request.
   */
  entries: readonly EstimateEntry[];
}

/** Compares two or three estimates of the same treatment. */
export default function CompareEstimatesPage({
  carePathId,
  carePathName,
  categoryName,
  entries,
}: CompareEstimatesPageProps) {
  const texts = useTexts('setsOfServicesCompare');
  const tell = useFindCareEvent();
  const count = useEstimateEvent(PAGE);
  const isWide = useIsWide();
  const { navigate, pop } = useModule<CareScreens>();
  // One flag for all columns, so the bills open and close together and can be compared line by
  // line.
  const [isBillShown, setBillShown] = useState(false);
  // Only the party and the locale are used from this question. The default 'EN' applies when the
  // locale is undefined.
  const { partyId, locale = 'EN' } = useCostQuestion({ carePathId, carePathName, estimate: '', setNo: '' });
  const { state, answer, retry } = useAnswer(
    myCareTeam,
    estimateCalls.getSosCompareEstimatesRequest,
    compareQuestion({ carePathId, partyId, locale, entries }),
    { takesHeld: true },
  );
  // Keep the order of the answer. Each row of services has its cells in the same order, so sorting
  // or filtering this list would put providers and prices under the wrong estimate.
  const all = answer?.estimates ?? [];
  // Estimates without a total never become columns. PageState judges by what is left here, so an
  // answer in which no estimate has a total counts as an empty list.
  const { shown, takeOut, leave } = useTakeOut(
    carePathId,
    all.filter(one => totalOf(one) !== undefined),
  );
  // Looks at the shown estimates only, so one that was taken out no longer affects the note about
  // partial prices.
  const isWhole = useIsWhole({ carePathId, carePathName }, shown);
  // Maps each column on show to its place in the answer. If the second of three estimates is taken
  // out, this is [0, 2], and the rows below read cells 0 and 2. The search goes by object
  // identity, so shown has to hold the same objects as all: a copy would give -1 and an empty
  // cell.
  const columns = shown.map(one => all.indexOf(one));
  const verdict = verdictOn(shown, texts);
  const care = useCareName()(carePathName);
  // The first shown estimate that isLowered in either network decides the price time. Without one,
  // the first shown estimate does, and with nothing on show the hook gets null.
  const lowered = shown.find(one => isLowered(one, 'inNetwork') || isLowered(one, 'preferredNetwork'));
  const priceTime = usePriceTime(lowered ?? shown[0] ?? null);

  const about = { carepathId: carePathId };
  // Passes the chosen estimate on to the results page, together with the names this page was
  // opened with.
  const open = ({ estimate, setNo }: ComparedEstimate) => {
    tell(PAGE, 'VIEW_ESTIMATE_DETAILS', { ...about, estimateName: estimate });
    // Found by name, which is also the key of the cards, so names must differ within a comparison.
    const column = all.findIndex(one => one.estimate === estimate);
    // True only if this estimate's provider is marked isPpnProvider in every part; a single part
    // without the mark makes it false. The first entry of a row holds the title and is skipped, so
    // that cells[column] fits the positions in all. Without services in the answer, the result is
    // undefined.
    const isPreferred = answer?.services?.every(([, ...cells]) => cells[column]?.isPpnProvider);
    navigate('CostEstimateResults', {
      estimate: { carePathId, carePathName, categoryName, estimate, setNo, isPreferred },
    });
  };
  // Shared by the bill and all service rows, so their events have the same names and don't tell
  // which panel was used.
  const toggled = (isOpen: boolean) => count(isOpen ? 'SHOW_DETAILS' : 'HIDE_DETAILS', about);
  // The way out offered by the page state, with an event of its own. The back button in the header
  // calls leave from useTakeOut instead.
  const goBack = () => {
    count('NO_ESTIMATE_BACK_TO_BUILD', about);
    pop();
  };
  return (
    <EstimatePage header={texts.compareTitle} onBack={leave} wide>
      <PageState
        state={listState(state, answer?.estimates && shown)}
        title={texts.errNoCostHdr}
        message={texts.errNoCostCont}
        action={{ title: texts.errPgBackbtn, onPress: goBack }}
        onRetry={retry}
      >
        {verdict ? <AppText variant="note">{care}</AppText> : null}
        <AppText variant="title">{verdict?.title ?? care}</AppText>
        {verdict?.text ? <AppText>{verdict.text}</AppText> : null}
        {priceTime ? <AppText variant="small">{priceTime}</AppText> : null}
        {shown.some(isPartly) ? <PartlyPriced isWhole={isWhole} /> : null}
        {all
          .filter(one => totalOf(one) === undefined)
          .map(({ estimate }) => (
            <MessageBanner key={estimate}>{fill(texts.noPriceYet, { name: estimate })}</MessageBanner>
          ))}
        {isWide || shown.length < 2 ? null : <AppText variant="note">{texts.swipe}</AppText>}
        <SideBySide>
          <Row>
            {shown.map(one => (
              <EstimateCard
                key={one.estimate}
                estimate={one}
                onOpen={() => open(one)}
                onTakeOut={() => takeOut(one)}
              />
            ))}
          </Row>
          <Row
            heading={
              <CollapsiblePanel
                title={texts.compEstcostDetails}
                isOpen={isBillShown}
                onToggle={isOpen => {
                  toggled(isOpen);
                  setBillShown(isOpen);
                }}
              />
            }
          >
            {isBillShown ? shown.map(one => <EstimateBill key={one.estimate} estimate={one} />) : null}
          </Row>
          <Row heading={<SectionHeading title={texts.whoDoesWhat} />} />
          {(answer?.services ?? []).map(([name, ...cells], part) => (
            <ServiceRow
              // biome-ignore lint/suspicious/noArrayIndexKey: a treatment may have the same part twice
              key={part}
              title={name?.claimDisplayname}
              cells={columns.map(column => ({
                service: cells[column],
                work: all[column]?.procedureEstimates?.[part],
              }))}
              onToggle={toggled}
            />
          ))}
        </SideBySide>
      </PageState>
    </EstimatePage>
  );
}
