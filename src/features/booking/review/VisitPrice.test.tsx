/*
 * Checks the price line of a visit against the sandbox back end, for days in this year and the
 * next. Each test opens the app for one member and one doctor, then draws VisitPrice for a day and
 * waits for its text. Days are counted from today, so the tests don't depend on the year in which
 * they run.
 */
import { render, screen } from '@testing-library/react-native';
import { addYears } from 'date-fns/addYears';
import { formatISO } from 'date-fns/formatISO';
import { Provider } from 'react-redux';
import { enter, openApp } from '@/app/appForTest';
import { ModuleContext, type OpenModule } from '@/navigation/useModule';
import { providerNamed } from '../../../../sandbox/care/providers';
import { entryOf } from '../../../../sandbox/care/records';
import { bookedProvider } from '../provider';
import { VisitPrice } from './VisitPrice';

/**
 * Signs the member in before anything is drawn, because VisitPrice reads the plan from the same
 * store that draw provides.
 */
async function open(member: string, name: string) {
  const backEnd = await openApp();
  await enter(backEnd.store, member);
  const provider = providerNamed(name);
  const record = bookedProvider(entryOf({ provider, office: provider.offices[0] }, 'en'));
  // Can be called repeatedly with different days, while store and provider stay the same.
  const draw = (day: Date) =>
    render(
      <Provider store={backEnd.store}>
        <ModuleContext value={{ kept: new Map() } as Partial<OpenModule> as OpenModule}>
          <VisitPrice provider={record} day={formatISO(day, { representation: 'date' })} />
        </ModuleContext>
      </Provider>,
    );
  return { ...backEnd, draw };
}

test('a visit next year has the price of that year, when the limits start over', async () => {
  const { draw } = await open('bea', 'Dr. Leszek Baran');
  await draw(addYears(new Date(), 1));
  await screen.findByText('About $15 for an office visit');
});

test('where the plan knows only today’s price, who pays nothing more this year is promised no free visit in the next', async () => {
  const { draw, refuse } = await open('ada', 'Dr. Ruth Okafor');
  // Despite its name, refuse is given status 200 here: the call succeeds, but with a fixed answer
  // that has a cost of 0.
  refuse('GET /pss/fccost/costdigital/providerCost', 200, {
    estimatedCostShare: 0,
    inNetworkMemberOutOfPocket: { max: 3400, firstBar: 3400, secondBar: 0 },
  });
  await draw(new Date());
  await screen.findByText('Nothing for an office visit');
  // The same answer must now lead to the unknown price, since a cost of 0 today says nothing about
  // next year.
  await draw(addYears(new Date(), 1));
  await screen.findByText(/^We don’t know the price/);
});
