import { render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { askedForPage } from '@/app/backEndForTest';
import { press, signIn } from '@/app/signedInForTest';
import { metrics } from '@/components/drawForTest';
import { NavigationService } from '@/navigation/NavigationService';
import NeedAssistanceModal from './NeedAssistanceModal';

test('help closes before it leads on, and offers only what the plan has', async () => {
  const { store, asked } = await signIn('ada');
  const open = jest.spyOn(NavigationService, 'open');
  const onClose = jest.fn(() => expect(open).not.toHaveBeenCalled());
  await render(
    <SafeAreaProvider initialMetrics={metrics}>
      <Provider store={store}>
        <NeedAssistanceModal
          onClose={onClose}
          takePicture={async () => 'data:the page'}
          enableChatBot={false}
        />
      </Provider>
    </SafeAreaProvider>,
  );
  expect(screen.queryByText('Chat with the assistant')).toBeNull();
  const before = asked.length;
  await press(screen.getByText('Report a problem'));
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(open).toHaveBeenCalledWith('feedbackTool', {
    screen: 'verifyScreenshot',
    imageData: 'data:the page',
  });
  expect(askedForPage(asked.slice(before))).toEqual([expect.stringContaining('/loggingandmonitoring/')]);
});
