import { AppText } from '@/components/text/AppText';
import { textOf, type Words } from '../content';

/** The editors' introduction below the heading of a page. */
export function Lead({ of }: { of: Words }) {
  const text = textOf(of);
  return text ? <AppText variant="lead">{text}</AppText> : null;
}
