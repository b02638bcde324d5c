import { Path, Svg } from 'react-native-svg';
import type { Drawing } from './drawings';

/** The app's mark on Spanish pages: the same heart, with a tilde in place of the pulse. */
export const SpanishHeart: Drawing = ({ color, ...props }) => (
  <Svg viewBox="0 0 24 24" fill="none" stroke={color} strokeLinecap="round" strokeLinejoin="round" {...props}>
    <Path d="M2 9.5a5.5 5.5 0 0 1 9.591-3.676.56.56 0 0 0 .818 0A5.49 5.49 0 0 1 22 9.5c0 2.29-1.5 4-3 5.5l-5.492 5.313a2 2 0 0 1-3 .019L5 15c-1.5-1.5-3-3.2-3-5.5" />
    <Path d="M7.5 12.6c1.3-2.4 2.9-2.2 4.5-1s3.2 1.4 4.5-1" />
  </Svg>
);
