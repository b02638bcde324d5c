import { useSelector } from 'react-redux';
import { RowCard } from '@/components/cards/Card';
import type { IdCardRecord } from '@/services/member/idCard';
import type { Generation } from '../generation';
import { getMayOrderCard } from '../selectors';
import { DocumentRow } from './DocumentRow';
import { MailRow } from './MailRow';

interface CardPapersProps {
  generation: Generation;
  /** Omitted if the page shows no card. */
  card?: IdCardRecord;
  hasDocument: boolean;
}

/** The ways to get a card on paper: printing it, or ordering it by mail. */
export function CardPapers({ generation, card, hasDocument }: CardPapersProps) {
  const mayOrder = useSelector((root: object) => getMayOrderCard(root, card));
  const offersMail = mayOrder && generation.offersMail?.(card) !== false;
  if (!hasDocument && !offersMail) return null;
  return (
    <RowCard>
      {hasDocument ? <DocumentRow card={card} /> : null}
      {offersMail ? <MailRow card={card} generation={generation} /> : null}
    </RowCard>
  );
}
