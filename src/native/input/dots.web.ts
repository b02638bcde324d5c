import type { TextInputProps, TextStyle } from 'react-native';

const DOTS = { WebkitTextSecurity: 'disc' } as TextStyle;

/**
 * Browsers offer to store the content of every password field as a password, and whoever uses the computer next could
 * accept, or just read it. So a secret is in a text field that is drawn as dots, unless the browser can't do that. A new
 * password can still be stored when the member signs in with it on the provider's page.
 */
export const dots = (): TextInputProps =>
  CSS.supports('-webkit-text-security', 'disc')
    ? { spellCheck: false, style: DOTS }
    : { secureTextEntry: true };
