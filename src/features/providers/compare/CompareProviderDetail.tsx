import { type ReactNode, useEffect } from 'react';
import { useReviews } from '@/care/search/useReviews';
import { numberOf } from '@/care/selectors';
import { useWantedEvent } from '@/care/useFindCareEvent';
import { Card } from '@/components/cards/Card';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { Stars } from '@/components/text/Stars';
import { useTexts } from '@/member/texts';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import { sendEvent, sendScreenView } from '@/services/analytics';
import { CompareContact } from './CompareContact';
import { ComparedCosts } from './ComparedCosts';
import { ComparedHeads } from './ComparedHeads';
import { CompareRow } from './CompareRow';
import { type Column, type ComparedSearch, useComparison } from './useComparison';

/** "8:30a" for "8:30 AM": a column has room for no more. */
const short = (time: string) =>
  time.replace(':00', '').replace(/\s*([ap])\.?\s?m\.?$/i, (_half, letter: string) => letter.toLowerCase());

/** Providers side by side, one question at a time: what it costs, what patients say, where, when. */
export default function CompareProviderDetail(search: ComparedSearch) {
  const texts = useTexts('providerSearch');
  const { navigate, pop } = useModule<CareScreens>();
  const { state, retry, columns, takeOut } = useComparison(search);
  const reviewOf = useReviews(columns.map(({ provider }) => provider));
  const tell = useWantedEvent();
  useEffect(() => sendScreenView('Compare Detail'), []);

  const remove = ({ provider }: Column) => {
    sendEvent('compare detail scenario', 'provider compare', 'remove provider');
    tell('Provider_Compare', 'Remove_Provider');
    takeOut(provider);
    // One alone is no comparison.
    if (columns.length <= 2) pop();
  };
  const lines = (given: readonly (string | null | undefined)[] | null | undefined) => {
    const known = given?.filter(Boolean) ?? [];
    return (known.length ? known : [texts.notApplicable]).map(line => (
      <AppText key={line} variant="small">
        {line}
      </AppText>
    ));
  };
  const away = (distance: unknown) => {
    const miles = numberOf(distance);
    return miles === null ? undefined : `${Math.ceil(miles)} ${texts.distanceDesc2}`;
  };
  const rows: [title: string, cell: (column: Column) => ReactNode][] = [
    [
      texts.compareRating,
      ({ provider }) => {
        const review = reviewOf(provider);
        const score = numberOf(review?.reviewSummaryMetrics?.experienceAverageScore);
        if (!score) return lines([texts.noReviews]);
        return (
          <>
            <AppText variant="bodyBold">{score.toFixed(1)}</AppText>
            <Stars score={score} size={14} />
          </>
        );
      },
    ],
    [texts.compareSpecialty, ({ details }) => lines([details.primarySpecialty])],
    [texts.comparePatients, ({ details }) => lines([details.acceptingNewPatients])],
    [
      texts.compareAddress,
      ({ details }) => lines([details.addressLine1, details.city, away(details.distance)]),
    ],
    [
      texts.hours,
      ({ details }) =>
        lines(
          details.officeHours?.map(
            ({ dayOfWeek = '', beginHour = '', endHour = '' }) =>
              `${dayOfWeek.slice(0, 3)} ${short(beginHour)}–${short(endHour)}`,
          ),
        ),
    ],
    [texts.speaks, ({ details }) => lines(details.languageCodes)],
  ];
  return (
    <>
      <AppHeader text={texts.compareProvider} hideMenu />
      <Screen
        wide
        top={
          <ComparedHeads
            columns={columns}
            onOpen={({ provider }) =>
              navigate('providerDetails', { data: provider, isOOS: search.isOutOfState })
            }
            onRemove={remove}
          />
        }
      >
        <PageState
          state={state}
          onRetry={retry}
          title={texts.compareMore}
          action={{ title: texts.list, onPress: () => pop() }}
        >
          <ComparedCosts columns={columns} />
          {rows.map(([title, cell]) => (
            <Card key={title}>
              <AppText variant="smallBold">{title}</AppText>
              <CompareRow columns={columns}>{cell}</CompareRow>
            </Card>
          ))}
          <CompareRow columns={columns} isInCard={false}>
            {({ details }) => <CompareContact provider={details} />}
          </CompareRow>
        </PageState>
      </Screen>
    </>
  );
}
