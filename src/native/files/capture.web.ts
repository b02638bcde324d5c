import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';

/** Also passwords that are shown, and fields that browsers must not fill in, such as the number of a bank account. */
const SECRETS =
  'input:is([autocomplete=off], [autocomplete=one-time-code], [autocomplete^=cc-], [autocomplete$=password])';

/** The picture is drawn from a copy of the page without its fonts, in which text would have other widths. */
async function bringType(copy: Document) {
  for (const font of document.fonts) copy.fonts.add(font);
  await copy.fonts.ready;
}

function hideSecrets(copy: Document) {
  for (const field of copy.querySelectorAll<HTMLInputElement>(SECRETS))
    field.value = '•'.repeat(field.value.length);
}

/** A picture of a view, as a data URL. */
export async function capture(view: RefObject<ViewInstance | null>): Promise<string> {
  const { default: draw } = await import('html2canvas-pro');
  const element = view.current as unknown as HTMLElement;
  let copies: HTMLElement[] = [];
  const onclone = (cloned: Document, shown: HTMLElement) => {
    copies = [shown, cloned.body];
    hideSecrets(cloned);
    return bringType(cloned);
  };
  try {
    const canvas = await draw(element, { useCORS: true, logging: false, onclone });
    return canvas.toDataURL('image/png');
  } finally {
    // Browsers may keep them for as long as the page is open, with all that the member could see.
    for (const copy of copies) copy.replaceChildren();
  }
}
