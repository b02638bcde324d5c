import { type PropsWithChildren, useRef, useState } from 'react';
import { KeyboardAvoidingView, Platform, StyleSheet, View } from 'react-native';

interface AboveKeyboardProps extends PropsWithChildren {
  /** An iPhone's web pages make room by themselves. */
  isWebPage?: boolean;
}

/** The rest of a page, as far as the keyboard leaves room. What fills it may not do so by `absoluteFill`. */
export function AboveKeyboard({ isWebPage, children }: AboveKeyboardProps) {
  const room = useRef<View>(null);
  const [offset, setOffset] = useState(0);
  return (
    <View
      ref={room}
      // The view below knows only its place within this one, and the keyboard's in the window.
      onLayout={() => room.current?.measure((_x, _y, _width, _height, _left, top) => setOffset(top))}
      style={styles.filling}
    >
      <KeyboardAvoidingView
        behavior="padding"
        enabled={!isWebPage || Platform.OS !== 'ios'}
        keyboardVerticalOffset={offset}
        style={styles.filling}
      >
        {children}
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({ filling: { flex: 1 } });
