import { AppText } from '@/components/text/AppText';
import { textOf, type Words } from '../content';

/** What the editors say under the heading of a page. */
export function Lead({ of }: { of: Words }) {
  const text = textOf(of);
  return text ? <AppText variant="lead">{text}</AppText> : null;
}
