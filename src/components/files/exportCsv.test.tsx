import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { applyMiddleware, combineReducers, legacy_createStore } from 'redux';
import { saveFile } from '@/native/files/files';
import { claimOperations } from '@/services/member/claims';
import type { ServiceResponse } from '@/services/response';
import { flowMiddleware } from '@/slices/flowMiddleware';
import { makeSlice } from '@/slices/makeSlice';
import { AppButton } from '../buttons/AppButton';
import { closeAlert, useAlertToDraw } from '../feedback/showAlert';
import { useExportCsv } from './useExportCsv';

jest.mock('@/native/files/files', () => ({ saveFile: jest.fn(async () => {}) }));

const slice = makeSlice(
  'export',
  {
    state: {},
    calls: {
      ask: {
        request: 'tableRequest',
        success: 'tableSuccess',
        failure: 'tableFailure',
        keys: ['fetching', 'table', 'error'],
        service: claimOperations.getClaimDownload,
      },
    },
  },
  { forgetTable: () => ({ table: null }) },
);

function ExportButton() {
  const exportCsv = useExportCsv(slice.actions.tableRequest, {
    title: 'Claims',
    forget: slice.actions.forgetTable,
  });
  const alert = useAlertToDraw();
  return (
    <>
      <AppButton title="Export" onPress={() => exportCsv({ format: 'csv' })} />
      {alert ? <AppButton title="Alert" onPress={() => closeAlert(alert.id)} /> : null}
    </>
  );
}

const answers: [string, ServiceResponse, number][] = [
  ['saved once', { ok: true, status: 200, data: { data: btoa('Provider\r\nLab') } }, 1],
  ['told when it is broken', { ok: true, status: 200, data: { data: '<html>' } }, 0],
  ['told when it is empty', { ok: true, status: 200, data: {} }, 0],
  ['told when it fails', { ok: false, status: 500 }, 0],
];

test.each(answers)('a table is %s, and does not stay behind', async (_, answer, saved) => {
  const store = legacy_createStore(
    combineReducers({ export: slice.reducer }),
    applyMiddleware(flowMiddleware(async () => answer)),
  );
  await render(<ExportButton />, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await act(async () => {
    await fireEvent.press(screen.getByText('Export'));
    await fireEvent.press(screen.getByText('Export'));
  });
  expect(jest.mocked(saveFile).mock.calls.map(([file]) => file)).toEqual(
    Array(saved).fill({ text: '\uFEFFProvider\r\nLab', title: 'Claims', extension: 'csv' }),
  );
  expect(slice.read(store.getState()).table).toBeNull();

  const alerts = screen.queryAllByText('Alert');
  expect(alerts).toHaveLength(1 - saved);
  for (const alert of alerts) await fireEvent.press(alert);
  jest.clearAllMocks();
});
