import { useSelector } from 'react-redux';
import { getLanguageContent } from '@/member/texts';
import type { ChatBotTexts } from '@/texts/assistant';

/** A text that the back end may have left empty or omitted. If it was omitted, its key shows what is missing. */
export function bloomReachTrinary(value: unknown, key?: unknown, section?: object): string {
  if (value === undefined) return typeof key === 'string' && section ? key : ' ';
  return typeof value === 'string' && value !== '' && value !== 'null' ? value : ' ';
}

/**
 * For the templates, whose texts come from the assistant's editors: `const text = useChatText(); text('label_pcp')`.
 */
export function useChatText() {
  const section = useSelector((root: object) => getLanguageContent(root).chatBot);
  return (key: keyof ChatBotTexts) =>
    bloomReachTrinary(key in section ? section[key] : undefined, key, section);
}
