import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import type { AgeInContentCard } from '../blocks/dataMapper';

/** The introduction for all members. */
export const HeaderCard = ({ headerTitle, content1, content, subContent1 }: AgeInContentCard) => (
  <Card style={{ flexGrow: 1 }}>
    {headerTitle ? <AppText variant="heading">{headerTitle}</AppText> : null}
    {content ? (
      <AppText>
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
