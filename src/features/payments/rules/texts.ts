import { fillWith, type Takes } from '@/texts/fill';
import type { PlanKind } from '@/texts/law';

/** "You pay {amount}" with the amount in its place. Words in braces that nobody fills stay as they are. */
export function replaceDynamicValues<Names extends string>(
  text: Takes<Names>,
  values?: Readonly<Record<NoInfer<Names>, unknown>>,
): string {
  const found = new Map(
    Object.entries(values ?? {}).map(([name, value]) => [name.toLowerCase(), String(value)]),
  );
  return fillWith(text, name => found.get(name.toLowerCase()));
}

/**
 * Questions with their answers, from the keys "accordionHeader1" and "accordionContent_1" of a section. An answer may
 * differ by kind of plan.
 */
export function filterAccordionContent(
  section: object = {},
  kind?: PlanKind,
): { header: string; content?: string }[] {
  const items: { header: string; content?: string }[] = [];
  for (const [key, header] of Object.entries(section)) {
    if (!key.includes('accordionHeader')) continue;
    const [digit] = /\d/.exec(key) ?? [];
    if (!digit) break;
    const content = Reflect.get(section, `accordionContent_${digit}`);
    items.push({ header, content: kind && typeof content === 'object' ? content?.[kind] : content });
  }
  return items;
}
