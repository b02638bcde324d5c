import { View, type ViewProps } from 'react-native';

export interface InertProps extends ViewProps {
  /** Something else stands over this part of the app: nobody reaches it until that has gone. */
  isInert: boolean;
  /** Gets the focus when it can be reached. Others give it back to whoever had it. Phones see to that themselves. */
  takesFocus?: boolean;
}

/** A part of the app that rests for a while: a form that is being sent, a page behind a window. */
export function Inert({ isInert, takesFocus: _takesFocus, ...view }: InertProps) {
  return <View aria-hidden={isInert} pointerEvents={isInert ? 'none' : 'auto'} {...view} />;
}
