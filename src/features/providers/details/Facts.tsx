import { Card } from '@/components/cards/Card';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { AppText } from '@/components/text/AppText';

interface FactsProps {
  title: string;
  /** Unknown facts are left out. If there are none, the heading is hidden too. */
  lines: readonly (string | null | undefined)[] | null | undefined;
}

/** A heading with a few lines below. */
export function Facts({ title, lines }: FactsProps) {
  const known = [...new Set(lines?.filter(Boolean))];
  if (!known.length) return null;
  return (
    <>
      <SectionHeading title={title} />
      <Card>
        {known.map(line => (
          <AppText key={line}>{line}</AppText>
        ))}
      </Card>
    </>
  );
}
