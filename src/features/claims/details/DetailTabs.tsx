/*
 * Keeps track of the chosen tab, starting with the overview, and renders only that tab's content.
 */
import { type ReactNode, useState } from 'react';
import { Tabs } from '@/components/cards/Tabs';
import { useTexts } from '@/member/texts';

/**
 * These names are also the keys of the tabs, with which the chosen content is looked up, so the
 * two must change together.
 */
interface DetailTabsProps {
  overview: ReactNode;
  services: ReactNode;
}

/** The older pages show a record's overview and its services in separate tabs. */
export function DetailTabs(views: DetailTabsProps) {
  const { overview, services } = useTexts('claims');
  const [shown, setShown] = useState<keyof DetailTabsProps>('overview');
  return (
    <>
      <Tabs
        items={[
          { key: 'overview', title: overview },
          { key: 'services', title: services },
        ]}
        selected={shown}
        onSelect={setShown}
      />
      {views[shown]}
    </>
  );
}
