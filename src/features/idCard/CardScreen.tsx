import { useSelector } from 'react-redux';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { getCurrentSelectedContract } from '@/member/plan/contracts';
import { covers } from '@/member/plan/planRules';
import { useTexts } from '@/member/texts';
import { Cards } from './Cards';
import { CardWaiting, KnownNumber } from './CardWaiting';
import { FaceOptions, type FaceParams } from './face/FaceOptions';
import type { Generation } from './generation';
import { useCards } from './useCards';
import { useDocument } from './useDocument';
import { CardPapers } from './uses/CardPapers';

/** What a link can ask of the page. */
export interface CardParams extends FaceParams {
  /** Without the card there are only the ways to one on paper. */
  enableCard?: boolean;
  /** Nothing but the card, for a phone that is handed over a counter. */
  virtualOnly?: boolean;
  enableDownloadAndPrint?: boolean;
  /** A page that shows this one inside has a header of its own. */
  enableHeader?: boolean;
}

/** The page that people open at a counter. */
export function CardScreen({ generation, ...params }: CardParams & { generation: Generation }) {
  const {
    enableCard = true,
    virtualOnly = false,
    enableDownloadAndPrint = true,
    enableHeader = true,
    ...face
  } = params;
  const texts = useTexts('idCard');
  const { state, load } = useCards(generation.asksFor, { withCard: enableCard });
  const isHealthPlan = covers(useSelector(getCurrentSelectedContract), 'Health');
  useDocument({ isWanted: state === 'shown' && isHealthPlan && Boolean(generation.loadsDocument) });
  return (
    <FaceOptions value={face}>
      {enableHeader ? <AppHeader title="idCard" /> : null}
      <Screen wide={enableCard} tellsPlan={enableCard}>
        {enableCard ? (
          <PageState
            state={state}
            shape={<CardWaiting />}
            title={texts.emptyTitle}
            message={texts.emptyMessage}
            action={{ title: texts.lookAgain, onPress: load }}
            onRetry={load}
          >
            <Cards generation={generation} hasDocument={enableDownloadAndPrint} isAlone={virtualOnly} />
          </PageState>
        ) : (
          <CardPapers generation={generation} hasDocument={enableDownloadAndPrint} />
        )}
        {enableCard && (state === 'failed' || state === 'empty') ? <KnownNumber /> : null}
      </Screen>
    </FaceOptions>
  );
}
