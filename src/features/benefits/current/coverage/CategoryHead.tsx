import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { Benefit } from '../../records';
import { MedicarePaper } from './MedicarePaper';
import { Papers } from './Papers';
import { PharmacyVideos } from './PharmacyVideos';

/** Notes about a category, above its benefits. */
export function CategoryHead({ category }: { category: Benefit }) {
  const { forChildren, forEverybody } = useTexts('benefits');
  return (
    <>
      {category.webMessage.map(message => (
        <AppText key={message} variant="lead">
          {message}
        </AppText>
      ))}
      {category.pdfPage ? (
        <>
          <AppText variant="lead">{category.isAdultDental ? forEverybody : forChildren}</AppText>
          <Papers category={category.key} />
        </>
      ) : null}
      <MedicarePaper category={category.key} />
      <PharmacyVideos label={category.label} />
    </>
  );
}
