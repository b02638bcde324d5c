import { type PropsWithChildren, useRef, useState } from 'react';
import { KeyboardAvoidingView, Platform, StyleSheet, View, type ViewInstance } from 'react-native';

interface AboveKeyboardProps extends PropsWithChildren {
  /** On iPhones, web pages make room for the keyboard themselves. */
  isWebPage?: boolean;
}

/** Fills the rest of a page, above the keyboard. Its content must not use `absoluteFill`. */
export function AboveKeyboard({ isWebPage, children }: AboveKeyboardProps) {
  const room = useRef<ViewInstance>(null);
  const [offset, setOffset] = useState(0);
  return (
    <View
      ref={room}
      // The view below only knows its position in this one, but needs that in the window.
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
