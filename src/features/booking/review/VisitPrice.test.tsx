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

test('a visit next year has the price of that year, when the limits start over', async () => {
  const { store } = openApp();
  await enter(store, 'bea');
  const provider = providerNamed('Dr. Leszek Baran');
  const record = bookedProvider(entryOf({ provider, office: provider.offices[0] }, 'en'));
  const draw = (day: Date) =>
    render(
      <Provider store={store}>
        <ModuleContext value={{ kept: new Map() } as Partial<OpenModule> as OpenModule}>
          <VisitPrice provider={record} day={formatISO(day, { representation: 'date' })} />
        </ModuleContext>
      </Provider>,
    );
  draw(new Date());
  await screen.findByText('Nothing for an office visit');
  draw(addYears(new Date(), 1));
  await screen.findByText('About $15 for an office visit');
});
