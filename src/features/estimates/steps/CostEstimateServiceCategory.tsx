/*
 * Shows the kinds of treatment as tiles and searches for the treatments of the chosen one. A kind
 * without options is searched for as soon as it is pressed; one with options first asks for a part
 * of the body, and the button starts the search. Treatments that are found go to the next page as
 * parameters, and none at all counts as a failure. Since the member can change the choice during a
 * search, each search has a token of its own, and an answer whose token has been replaced or
 * cleared is dropped.
 */
import { useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { estimateCalls } from '@/care/calls/estimateCalls';
import { TileList } from '@/care/kinds/TileList';
import { myCareTeam } from '@/care/state';
import { useFindCareEvent } from '@/care/useFindCareEvent';
import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { DropDownButton } from '@/components/form/DropDownButton';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { listState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import type { CareScreens } from '@/navigation/screenTables';
import { useKeptState, useModule } from '@/navigation/useModule';
import type { ServiceCategory } from '@/services/member/estimateRecords';
import { EstimatePage } from '../EstimatePage';
import { useAsk } from '../useAsk';
import { useOpening } from '../useOpening';
import { AddedQuestion } from './AddedQuestion';
import { Examples } from './Examples';
import { serviceKind } from './serviceKinds';

const STEP = 'SOS_STEP3_TRIAGE';

/** Chooses the kind of treatment and, if it matters, the part of the body. */
export default function CostEstimateServiceCategory({ sessionId }: { sessionId?: string }) {
  const texts = useTexts('providerSearch');
  const ask = useAsk();
  const tell = useFindCareEvent();
  const { navigate, pop } = useModule<CareScreens>();
  const session = { language: useLanguage(), sessionId };
  const [category, setCategory] = useKeptState('category', '');
  const [area, setArea] = useKeptState('area', '');
  const [isAreaMissing, setAreaMissing] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  useOpening('SOSStep3 | Categories');

  const offered = useAnswer(myCareTeam, estimateCalls.getSosCategoriesRequest, session);
  // A kind that serviceKind doesn't know gives an empty array, which flatMap drops, so it gets no
  // tile. The others gain the categoryName and the event that pick logs.
  const tiles = (offered.answer?.categories ?? []).flatMap(entry => {
    const kind = serviceKind(entry.category);
    return kind ? { ...entry, ...kind } : [];
  });
  // Without a match, the position is -1 and tiles[-1] is undefined. So there is no chosen tile,
  // and no parts of the body are asked for.
  const position = tiles.findIndex(tile => tile.category === category);
  const chosen = tiles[position];
  const areas = useAnswer(
    myCareTeam,
    estimateCalls.getSosSubCategoriesRequest,
    chosen?.availableOptions ? { ...session, category } : undefined,
  );
  const areasState = listState(areas.state, areas.answer?.subCategories);
  // Every state besides these two counts as missing. The banner then takes the place of the
  // question and its button, since there is nothing to choose from.
  const areAreasMissing = areasState !== 'loading' && areasState !== 'shown';
  const isSearching = useSelector((root: object) => Boolean(myCareTeam.read(root).sosCodesFetching));

  /** The search whose answer still counts. */
  const latest = useRef<object>(null);
  // Takes the kind as an argument, because pick calls it before the new choice has been rendered.
  const findTreatments = async (of: ServiceCategory, subCategory?: string) => {
    // A new object equals no other, so it can stand for this one search. The ref shows a change
    // immediately, even to a search that started in an earlier render.
    const own = {};
    latest.current = own;
    setFailed(false);
    // Without a part of the body, the spread adds nothing, and the question has no subCategory
    // key.
    const question = { ...session, category: of.category, ...(subCategory && { subCategory }) };
    const found = await ask(myCareTeam.actions.getSosCodesRequest(question));
    // In the meantime, the member may have chosen another kind or another part of the body.
    if (!found || latest.current !== own) return;
    // A failed search and one without treatments both end in the banner, because neither has a
    // path to offer on the next page.
    const paths = found.isDone ? found.answer?.carePaths : undefined;
    const { categoryName } = serviceKind(of.category) ?? {};
    if (paths?.length) navigate('CarePathSelection', { carePaths: paths, categoryName });
    else setFailed(true);
  };
  const pick = (tile: (typeof tiles)[number]) => {
    tell(STEP, tile.event);
    // Voids a search that is still running: when its answer comes, its token no longer equals
    // null, and the member isn't moved to the treatments of the former kind.
    latest.current = null;
    setCategory(tile.category);
    // The parts of the body belong to a kind, so the former choice can't stay.
    setArea('');
    setAreaMissing(false);
    setFailed(false);
    // Passes the tile itself, as chosen still holds the former one until the next render.
    if (!tile.availableOptions) return findTreatments(tile);
    // Pressing the same tile again leaves the question as it was, so a new try has to be asked
    // for. Here, category is still the value from before this press.
    if (tile.category === category && areAreasMissing) areas.retry();
  };
  const goOn = () => {
    tell(STEP, 'CONTINUE');
    // The button is only shown for a kind with options, so in practice it is the part of the body
    // that is missing here.
    if (!chosen || !area) return setAreaMissing(true);
    return findTreatments(chosen, area);
  };
  const goBack = () => {
    tell(STEP, 'BACK_ARROW');
    pop();
  };
  const isAreaAsked = Boolean(chosen?.availableOptions) && !areAreasMissing;
  return (
    <EstimatePage
      step={3}
      count={5}
      title={texts.catSelHeaderStep3}
      onBack={goBack}
      bottom={isAreaAsked ? <AppButton title={texts.btnContinue} busy={isSearching} onPress={goOn} /> : null}
    >
      {hasFailed || areAreasMissing ? (
        <MessageBanner level="error" title={texts.errSvcSelProv}>
          {texts.errSvcSelProv1}
        </MessageBanner>
      ) : null}
      <PageState
        state={listState(offered.state, offered.answer?.categories && tiles)}
        message={texts.errSvcSelProv}
        onRetry={offered.retry}
      >
        <TileList listData={tiles} handleLink={pick} selectedIndex={position} />
      </PageState>
      {isAreaAsked ? (
        <AddedQuestion key={category}>
          <AppText variant="bodyBold">{texts.selBodyPartHeaderStep3}</AppText>
          <DropDownButton
            title={texts.ddBodyPartFieldStep3}
            entries={(areas.answer?.subCategories ?? []).map(label => ({ label }))}
            selected={area}
            placeholder={texts.sosSelect}
            busy={areasState === 'loading'}
            error={isAreaMissing ? texts.errNoBodyPartSel : undefined}
            onSelect={({ label }) => {
              tell(STEP, 'DROPDOWN');
              // An answer for the former part of the body no longer counts once another is chosen.
              latest.current = null;
              setAreaMissing(false);
              setArea(label);
            }}
          />
        </AddedQuestion>
      ) : null}
      <Examples
        question={texts.egTextStep3}
        examples={texts.examplesStep3}
        onOpen={() => tell(STEP, 'VIEW_EXAMPLES')}
      />
    </EstimatePage>
  );
}
