import { fillWith, type Takes } from '@/texts/fill';
import type { PlanKind } from '@/texts/law';

/** Replaces placeholders, such as `amount` in "You pay {amount}". Those without a value stay unchanged. */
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
 * Reads questions and answers from the keys "accordionHeader1" and "accordionContent_1" of a section. Answers may
 * depend on the kind of plan.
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
