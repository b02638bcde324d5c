import { fireEvent, render, screen } from '@testing-library/react-native';
import type { Ref } from 'react';
import { WebFrame } from './WebFrame';

const mockPage = new EventTarget();
jest.mock('react-native-webview', () => {
  const { useImperativeHandle } = jest.requireActual('react');
  const { View } = jest.requireActual('react-native');
  return {
    WebView: ({ ref, ...props }: { ref: Ref<object> }) => {
      useImperativeHandle(ref, () => ({
        injectJavaScript: (code: string) => new Function('window', code)(mockPage),
      }));
      return <View testID="page" {...props} />;
    },
  };
});

test('the page that is meant hears the app on its window, as in a browser, and no other page does', async () => {
  const heard: unknown[] = [];
  mockPage.addEventListener('message', event => heard.push((event as MessageEvent).data));
  const greeting = '{"session": "Ada\'s"}';
  const nothing = () => {};
  const address = 'https://films.example.com/player?id=1';
  await render(
    <WebFrame address={address} title="Film" greeting={greeting} onLoad={nothing} onFail={nothing} />,
  );
  for (const url of ['https://elsewhere.example.com/', address])
    await fireEvent(screen.getByTestId('page'), 'load', { nativeEvent: { url } });
  expect(heard).toEqual([greeting]);
});
