import { useRef } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

export interface WebFrameProps {
  /** Of a web page: nothing else may open in the app. */
  address: string;
  /** What a screen reader calls the page. */
  title: string;
  onLoad: () => void;
  onFail: () => void;
  /** What the page calls itself. In browsers only those that say so are heard. */
  onTitle?: (title: string) => void;
  /** Told which page of another site a link has put in its place; nothing once this one is back. Browsers let none in. */
  onGuest?: (address?: string) => void;
  /** For a page that talks to the app. Whatever else may open in its place is not heard. */
  onMessage?: (text: string) => void;
  /** Told to this page alone, once it is there. */
  greeting?: string;
}

/** As a browser's frame hears it. The library itself tells pages on Android where none of them listens. */
const tell = (text: string) =>
  `window.dispatchEvent(new MessageEvent('message', { data: ${JSON.stringify(text)} })); true;`;

const originOf = (address: string) => new URL(address).origin;

/** A web page. Links to other things than pages, such as phone numbers, go to the phone. */
export function WebFrame({
  address,
  title,
  onLoad,
  onFail,
  onTitle,
  onGuest,
  onMessage,
  greeting,
}: WebFrameProps) {
  const view = useRef<WebView>(null);
  const isMeant = (url: string) => originOf(url) === originOf(address);
  return (
    <WebView
      ref={view}
      source={{ uri: address }}
      originWhitelist={['http://*', 'https://*']}
      sharedCookiesEnabled
      // An iPhone keeps cookies apart for web pages, where a sign-out can't reach them: this page takes its own along.
      // On Android the word would delete the sign-in that the page needs.
      incognito={Platform.OS === 'ios'}
      setSupportMultipleWindows={false}
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      accessibilityLabel={title}
      onLoad={({ nativeEvent }) => {
        if (greeting && isMeant(nativeEvent.url)) view.current?.injectJavaScript(tell(greeting));
        if (nativeEvent.title && isMeant(nativeEvent.url)) onTitle?.(nativeEvent.title);
        onGuest?.(isMeant(nativeEvent.url) ? undefined : nativeEvent.url);
        onLoad();
      }}
      onError={onFail}
      onMessage={
        onMessage &&
        (({ nativeEvent }) => {
          if (isMeant(nativeEvent.url)) onMessage(nativeEvent.data);
        })
      }
      style={StyleSheet.absoluteFill}
    />
  );
}
