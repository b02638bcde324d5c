import { useSelector } from 'react-redux';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { getCurrentSelectedContract } from '@/member/contracts';
import { useTexts } from '@/member/texts';
import { Cards } from './Cards';
import { CardWaiting, KnownNumber } from './CardWaiting';
import type { Generation } from './generation';
import { useCards } from './useCards';
import { useDocument } from './useDocument';

/** The page that people open at a counter. */
export function CardScreen({ generation }: { generation: Generation }) {
  const texts = useTexts('idCard');
  const { state, load } = useCards(generation.asksFor);
  const { planInclude } = useSelector(getCurrentSelectedContract) ?? {};
  const isHealthPlan = Boolean(planInclude?.includes('Health'));
  useDocument({ isWanted: state === 'shown' && isHealthPlan && Boolean(generation.loadsDocument) });
  return (
    <>
      <AppHeader title="idCard" />
      <Screen wide>
        <PageState
          state={state}
          shape={<CardWaiting />}
          title={texts.emptyTitle}
          message={texts.emptyMessage}
          action={{ title: texts.lookAgain, onPress: load }}
          onRetry={load}
        >
          <Cards generation={generation} />
        </PageState>
        {state === 'failed' || state === 'empty' ? <KnownNumber /> : null}
      </Screen>
    </>
  );
}
