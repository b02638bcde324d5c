import type { RefObject } from 'react';
import type { View } from 'react-native';

/** The picture is drawn after a copy of the page, which lacks its type: words would be measured in another one. */
async function bringType(copy: Document) {
  for (const font of document.fonts) copy.fonts.add(font);
  await copy.fonts.ready;
}

/** What a view shows, as an address that holds the picture itself. */
export async function capture(view: RefObject<View | null>): Promise<string> {
  const { default: draw } = await import('html2canvas-pro');
  const element = view.current as unknown as HTMLElement;
  const canvas = await draw(element, { useCORS: true, logging: false, onclone: bringType });
  return canvas.toDataURL('image/png');
}
