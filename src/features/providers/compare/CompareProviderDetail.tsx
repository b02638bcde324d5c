import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useWantedEvent } from '@/care/useFindCareEvent';
import { Card } from '@/components/cards/Card';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useHasRoom } from '@/components/text/useHasRoom';
import { useTexts } from '@/member/texts';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import { sendEvent, sendScreenView } from '@/services/analytics';
import { ChoosingContext } from '../details/choosing';
import { CompareContact } from './CompareContact';
import { ComparedCosts } from './ComparedCosts';
import { ComparedHeads, ComparedNames } from './ComparedHeads';
import { ComparedValues } from './ComparedValues';
import { ComparedWishes } from './ComparedWishes';
import { useComparedRows } from './useComparedRows';
import { type Column, type ComparedSearch, useComparison } from './useComparison';

/** Used if the plan's texts don't include this one. */
const ABOUT_DIRECTORY =
  'Provider information contained in this directory is refreshed nightly with the exception of Pharmacy (refreshed monthly). Tarnell and Brevok Licensees have made reasonable efforts to validate that the information displayed is up to date and accurate. Please call the provider prior to scheduling an appointment to verify that the provider continues to be part of the network. Neither the Tarnell and Brevok Association nor any of its Licensees shall be liable for any losses, damages, or uncovered charges as a result of using this provider locator website or receiving care from a provider listed in this website. Please refer to your benefit booklet for details, as not all searches may be applicable to your plan.';

/** Compares providers side by side by cost, reviews, locations, hours and other facts. */
export default function CompareProviderDetail(search: ComparedSearch) {
  const { enableAddPCP, personNum } = search;
  const choosing = { enableAddPCP, personNum };
  const texts = useTexts('providerSearch');
  const { navigate, pop } = useModule<CareScreens>();
  const { state, retry, columns, takeOut } = useComparison(search);
  const rows = useComparedRows(columns);
  const tell = useWantedEvent();
  const hasRoom = useHasRoom();
  useEffect(() => sendScreenView('Compare Detail'), []);

  const remove = ({ provider }: Column) => {
    sendEvent('compare detail scenario', 'provider compare', 'remove provider');
    tell('Provider_Compare', 'Remove_Provider');
    takeOut(provider);
    // If only one provider is left, closes the comparison.
    if (columns.length <= 2) pop();
  };
  const heads = (
    <ComparedHeads
      columns={columns}
      onOpen={({ provider }) =>
        navigate('providerDetails', {
          data: provider,
          isOOS: search.isOutOfState,
          ...choosing,
        })
      }
      onRemove={remove}
    />
  );
  return (
    <ChoosingContext value={choosing}>
      <AppHeader text={texts.compareProvider} hideMenu />
      <Screen
        wide
        isText={state === 'shown'}
        top={hasRoom ? heads : <ComparedNames columns={columns} />}
        bottom={state === 'shown' ? <CompareContact columns={columns} /> : null}
        bottomInLine
      >
        <PageState
          state={state}
          onRetry={retry}
          title={texts.compareMore}
          action={{ title: texts.list, onPress: () => pop() }}
        >
          {hasRoom ? null : heads}
          <View role="table" aria-label={texts.compareProvider} style={styles.table}>
            {/* The names are drawn above, where they stay visible. */}
            <View role="row" style={styles.named}>
              <View role="columnheader" />
              {columns.map(({ provider: { providerKey, displayName } }) => (
                <View key={providerKey} role="columnheader" aria-label={displayName} />
              ))}
            </View>
            {search.isMatch ? <ComparedWishes columns={columns} /> : null}
            <ComparedCosts columns={columns} />
            {rows.map(({ title, linesOf }) => (
              <Card key={title}>
                <ComparedValues columns={columns} title={title} linesOf={linesOf} />
              </Card>
            ))}
          </View>
          <AppText variant="note">{texts.compareDescription ?? ABOUT_DIRECTORY}</AppText>
        </PageState>
      </Screen>
    </ChoosingContext>
  );
}

const styles = StyleSheet.create({
  table: { gap: 15 },
  named: { position: 'absolute' },
});
