import { Card } from '@/components/cards/Card';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { AppText } from '@/components/text/AppText';

interface FactsProps {
  title: string;
  /** What is not known has no line, and without lines there is no heading. */
  lines: readonly (string | null | undefined)[] | null | undefined;
}

/** A few lines under a heading. */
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
