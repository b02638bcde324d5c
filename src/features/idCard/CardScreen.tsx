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

/** The options that a link can set. */
export interface CardParams extends FaceParams {
  /** False hides the card and only shows the ways to get one on paper. */
  enableCard?: boolean;
  /** Shows only the card, for handing the phone over a counter. */
  virtualOnly?: boolean;
  enableDownloadAndPrint?: boolean;
  /** False for pages that contain this one and have their own header. */
  enableHeader?: boolean;
}

/** The page with the member's ID card, which is often opened at a counter. */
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
