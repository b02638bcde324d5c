/*
 * Turns groups of titled addresses into headed cards of links, and leaves out the heading and card
 * of a group without links. A press is first logged with the code found by position, then the
 * address is opened.
 */
import { Fragment } from 'react';
import { LinkRow } from '@/components/buttons/LinkRow';
import { RowCard } from '@/components/cards/Card';
import { openWebPage } from '@/components/outside/openWebPage';
import { AppText } from '@/components/text/AppText';
import type { Drawing } from '@/themes/drawings';
import { useRecordStep } from '../useRecordStep';

interface LinkGroupsProps {
  groups: readonly { title: string; links: readonly { title: string; address: string }[] }[];
  icon: Drawing;
  areDocuments?: boolean;
  /** For logging presses, by the position of the group and of the link in it. */
  subCapability: string;
  /**
   * The outer index counts empty groups too, so a group without links still takes up a place here.
   */
  codes: readonly (readonly string[])[];
}

/** Documents or external pages, grouped by topic. */
export function LinkGroups({ groups, icon, areDocuments, subCapability, codes }: LinkGroupsProps) {
  const record = useRecordStep(subCapability);
  return groups.map(({ title, links }, group) =>
    links.length ? (
      <Fragment key={title}>
        <AppText variant="heading">{title}</AppText>
        <RowCard>
          {links.map((link, place) => (
            <LinkRow
              key={link.title}
              icon={icon}
              title={link.title}
              onPress={() => {
                // `codes[1][0]` belongs to the first link of the second group. A position without
                // a code is logged as an empty text.
                record(codes[group]?.[place] ?? '');
                openWebPage(link.address, areDocuments ? link.title : undefined);
              }}
            />
          ))}
        </RowCard>
      </Fragment>
    ) : null,
  );
}
