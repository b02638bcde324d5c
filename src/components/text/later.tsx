import { type ComponentType, useEffect, useState } from 'react';

const Nothing = () => null;

/**
 * A part of a page whose code comes when it is first drawn. Without a connection the page does without it, and the next
 * time that the part opens it tries again.
 */
export function later<Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
  Meanwhile: ComponentType<Props> = Nothing,
  Instead = Meanwhile,
) {
  let loaded: ComponentType<Props> | undefined;

  return function Later(props: Props) {
    const [Part, setPart] = useState(() => loaded ?? Meanwhile);
    useEffect(() => {
      let isCurrent = true;
      const show = (part: ComponentType<Props>) => isCurrent && setPart(() => part);
      // It may have come for another one since this one was drawn.
      if (loaded) return void show(loaded);
      load().then(
        ({ default: part }) => {
          loaded = part;
          show(part);
        },
        () => show(Instead),
      );
      return () => {
        isCurrent = false;
      };
    }, []);
    return <Part {...props} />;
  };
}
