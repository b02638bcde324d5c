import { AppText } from '@/components/text/AppText';
import { entryOf, type TourPageProps, textOf } from '../content';

export function CoverageAndPharmacy({ content }: TourPageProps) {
  return <AppText>{textOf(entryOf(content, 'header').content)}</AppText>;
}
