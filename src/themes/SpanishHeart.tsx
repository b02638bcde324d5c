import { Path, Svg } from 'react-native-svg';
import type { Drawing } from './drawings';

/** The app's mark on Spanish pages: the same heart, under a tilde. */
export const SpanishHeart: Drawing = ({ color, ...props }) => (
  <Svg viewBox="0 0 24 24" fill="none" stroke={color} strokeLinecap="round" strokeLinejoin="round" {...props}>
    <Path d="M7.5 3.6C9 1.4 10.6 1.5 12 2.6s3 1.2 4.5-1" />
    <Path d="M3 12a5 5 0 0 1 8.6-3.5.6.6 0 0 0 .8 0A5 5 0 0 1 21 12c0 2.1-1.4 3.6-2.7 5l-4.9 4.6a2 2 0 0 1-2.8 0L5.7 17C4.4 15.6 3 14.1 3 12" />
    <Path d="M4.2 15.2h5.4l.5-.9 1.8 4 1.8-6.2 1.3 3.1h4.8" />
  </Svg>
);
