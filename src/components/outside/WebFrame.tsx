import { Platform, StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

export interface WebFrameProps {
  /** Of a web page: nothing else may open in the app. */
  address: string;
  /** What a screen reader calls the page. */
  title: string;
  onLoad: () => void;
  onFail: () => void;
}

/** A web page. Links to other things than pages, such as phone numbers, go to the phone. */
export function WebFrame({ address, title, onLoad, onFail }: WebFrameProps) {
  return (
    <WebView
      source={{ uri: address }}
      originWhitelist={['http://*', 'https://*']}
      sharedCookiesEnabled
      // An iPhone keeps cookies apart for web pages, where a sign-out can't reach them: this page takes its own along.
      // On Android the word would delete the sign-in that the page needs.
      incognito={Platform.OS === 'ios'}
      setSupportMultipleWindows={false}
      accessibilityLabel={title}
      onLoad={onLoad}
      onError={onFail}
      style={StyleSheet.absoluteFill}
    />
  );
}
