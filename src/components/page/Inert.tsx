import { View, type ViewProps } from 'react-native';

export interface InertProps extends ViewProps {
  /** Something else covers this part of the app, so it can't be used until that is gone. */
  isInert: boolean;
  /** Takes the focus when usable again, instead of returning it to its last place. Only for browsers. */
  takesFocus?: boolean;
}

/** A part of the app that is disabled for a while: a form that is being sent, a page behind a window. */
export function Inert({ isInert, takesFocus: _takesFocus, ...view }: InertProps) {
  return <View aria-hidden={isInert} pointerEvents={isInert ? 'none' : 'auto'} {...view} />;
}
