import type { TextInputProps, TextStyle } from 'react-native';

const DOTS = { WebkitTextSecurity: 'disc' } as TextStyle;

/**
 * Browsers offer to store the content of every password field as a password, and whoever uses the computer next could
 * accept. So other secrets are in a text field that is drawn as dots, unless the browser can't do that.
 */
export const dotsFor = (autoComplete: TextInputProps['autoComplete']): TextInputProps =>
  autoComplete?.endsWith('password') || !CSS.supports('-webkit-text-security', 'disc')
    ? { secureTextEntry: true }
    : { spellCheck: false, style: DOTS };
