import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { textColumn } from '@/themes/metrics';
import type { AgeInContentCard } from '../blocks/dataMapper';

/** What everybody should know first. */
export const HeaderCard = ({ headerTitle, content1, content, subContent1 }: AgeInContentCard) => (
  <Card>
    {headerTitle ? <AppText variant="heading">{headerTitle}</AppText> : null}
    {content ? (
      <AppText style={{ maxWidth: textColumn }}>
        {content1 ? <AppText variant="bodyBold">{`${content1} `}</AppText> : null}
        {content}
      </AppText>
    ) : null}
    {subContent1 ? (
      <AppText variant="note" style={{ marginTop: 10 }}>
        {subContent1}
      </AppText>
    ) : null}
  </Card>
);
