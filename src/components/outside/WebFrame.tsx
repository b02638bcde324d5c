import { useRef } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

export interface WebFrameProps {
  /** The address of a web page. Nothing else may open in the app. */
  address: string;
  /** What a screen reader calls the page. */
  title: string;
  onLoad: () => void;
  onFail: () => void;
  /** Called with the page's title. In browsers, this only works for pages that send it. */
  onTitle?: (title: string) => void;
  /** Called when another site's page replaces this one, and with undefined after that. Phones only. */
  onGuest?: (address?: string) => void;
  /** For a page that sends messages to the app. Messages from other pages in its place are ignored. */
  onMessage?: (text: string) => void;
  /** A message that is sent only to this page, once it has loaded. */
  greeting?: string;
}

/** Sends it in the way browsers do. On Android, the library would send it where no page listens. */
const tell = (text: string) =>
  `window.dispatchEvent(new MessageEvent('message', { data: ${JSON.stringify(text)} })); true;`;

const originOf = (address: string) => new URL(address).origin;

/** A web page. Links that aren't web pages, such as phone numbers, are handled by the phone. */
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
  const view = useRef<WebView<object>>(null);
  const isMeant = (url: string) => originOf(url) === originOf(address);
  return (
    <WebView<object>
      ref={view}
      source={{ uri: address }}
      originWhitelist={['http://*', 'https://*']}
      sharedCookiesEnabled
      // An iPhone stores cookies of web pages where a sign-out can't delete them, so this page stores none.
      // On Android, `incognito` would delete the sign-in that the page needs.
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
