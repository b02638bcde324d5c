import { useEffect } from 'react';
import { isAllDay } from '@/care/provider/openStatus';
import { useReviews } from '@/care/search/useReviews';
import { numberOf } from '@/care/selectors';
import { useWantedEvent } from '@/care/useFindCareEvent';
import { Card } from '@/components/cards/Card';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import { sendEvent, sendScreenView } from '@/services/analytics';
import { fill } from '@/texts/fill';
import { CompareContact } from './CompareContact';
import { ComparedCosts } from './ComparedCosts';
import { ComparedHeads } from './ComparedHeads';
import { type ComparedLines, ComparedValues } from './ComparedValues';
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
  const away = (distance: unknown) => {
    const miles = numberOf(distance);
    return miles === null ? undefined : `${Math.ceil(miles)} ${texts.distanceDesc2}`;
  };
  const rating = ({ provider }: Column) => {
    const score = numberOf(reviewOf(provider)?.reviewSummaryMetrics?.experienceAverageScore);
    return score ? fill(texts.rated, { score: score.toFixed(1) }) : texts.noReviews;
  };
  const rows: [title: string, linesOf: (column: Column) => ComparedLines][] = [
    [texts.compareRating, column => [rating(column)]],
    [texts.compareSpecialty, ({ details }) => [details.primarySpecialty]],
    [texts.comparePatients, ({ details }) => [details.acceptingNewPatients]],
    [texts.compareAddress, ({ details }) => [details.addressLine1, details.city, away(details.distance)]],
    [
      texts.hours,
      ({ details }) =>
        details.officeHours?.map(
          ({ dayOfWeek = '', beginHour = '', endHour = '' }) =>
            `${dayOfWeek.slice(0, 3)} ${isAllDay(beginHour, endHour) ? texts.open24Hours : `${short(beginHour)}–${short(endHour)}`}`,
        ),
    ],
    [texts.speaks, ({ details }) => details.languageCodes],
  ];
  return (
    <>
      <AppHeader text={texts.compareProvider} hideMenu />
      <Screen
        wide
        isText={state === 'shown'}
        top={
          <ComparedHeads
            columns={columns}
            onOpen={({ provider }) =>
              navigate('providerDetails', { data: provider, isOOS: search.isOutOfState })
            }
            onRemove={remove}
          />
        }
        bottom={state === 'shown' ? <CompareContact columns={columns} /> : null}
      >
        <PageState
          state={state}
          onRetry={retry}
          title={texts.compareMore}
          action={{ title: texts.list, onPress: () => pop() }}
        >
          <ComparedCosts columns={columns} />
          {rows.map(([title, linesOf]) => (
            <Card key={title}>
              <AppText variant="smallBold">{title}</AppText>
              <ComparedValues columns={columns} linesOf={linesOf} />
            </Card>
          ))}
        </PageState>
      </Screen>
    </>
  );
}
