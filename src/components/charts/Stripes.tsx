import { useId } from 'react';
import Svg, { Defs, Pattern, Rect } from 'react-native-svg';

const spacing = 6;

/** Fills its parent with slanted lines, so that it can be recognised without colour. */
export function Stripes({ color }: { color: string }) {
  const id = useId();
  return (
    <Svg width="100%" height="100%" aria-hidden>
      <Defs>
        <Pattern
          id={id}
          width={spacing}
          height={spacing}
          patternUnits="userSpaceOnUse"
          patternTransform="rotate(45)"
        >
          <Rect width={spacing / 2} height={spacing} fill={color} />
        </Pattern>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#${id})`} />
    </Svg>
  );
}
