import type { MainShortcut } from '@/session/shortcuts';
import type { HomeTexts } from '@/texts/home';
import { springboardNavMapping } from './springboardNavMapping';

/** The name and the drawing of a shortcut. Drawings are named like the keys, with a capital. */
export function shortcutFace({ key, title }: MainShortcut, texts: HomeTexts) {
  const name = key?.trim() ?? '';
  const text = springboardNavMapping.get(key);
  return {
    icon: name.slice(0, 1).toUpperCase() + name.slice(1),
    title: (text && texts[text]) || title,
  };
}
