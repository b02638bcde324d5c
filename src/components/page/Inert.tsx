import { View, type ViewProps } from 'react-native';

export interface InertProps extends ViewProps {
  /** Something else stands over this part of the app: nobody reaches it until that has gone. */
  isInert: boolean;
  /** Gets the focus when it can be reached. Others give it back to whoever had it. Phones see to that themselves. */
  takesFocus?: boolean;
}

export function Inert({ isInert, takesFocus: _takesFocus, ...view }: InertProps) {
  return <View aria-hidden={isInert} pointerEvents={isInert ? 'none' : 'auto'} {...view} />;
}
