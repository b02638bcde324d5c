/*
 * Draws tabs, people pickers, panels, pagers and lists over small fixed sample data. Selections
 * are kept here and passed down, and some are shared: the two UserLists follow the same position,
 * and the two Pagers the same page. The claims feed three kinds of list: pages from usePages, a
 * HorizontalPager with the first three, and a GrowingList that starts with two rows and adds three
 * at a time.
 */
import House from 'lucide-react-native/icons/house';
import Phone from 'lucide-react-native/icons/phone';
import { useState } from 'react';
import { LinkRow } from '../buttons/LinkRow';
import { Card, RowCard } from '../cards/Card';
import { CollapsiblePanel } from '../cards/CollapsiblePanel';
import { HorizontalPager } from '../cards/HorizontalPager';
import { Tabs } from '../cards/Tabs';
import { ToggleButton } from '../cards/ToggleButton';
import { usePanels } from '../cards/usePanels';
import { DropDownButton } from '../form/DropDownButton';
import { UserList } from '../form/UserList';
import { GrowingList } from '../lists/GrowingList';
import { Pager } from '../lists/Pager';
import { usePages } from '../lists/usePages';
import { AppText } from '../text/AppText';
import { Label } from '../text/Label';

const people = [
  { key: 'ada', title: 'Ada' },
  { key: 'ben', title: 'Ben', badge: 3 },
  { key: 'family', title: 'Whole family' },
  { key: 'drugs', title: 'Medicamentos con receta' },
];
const family = { value: 'Toda la familia' };
/**
 * Ada appears twice, so a name can't identify the selection. That is why the lists below report a
 * position: 0 and 2 are different people here.
 */
const relatives = [{ value: 'Ada' }, { value: 'Ben' }, { value: 'Ada' }];
/**
 * The index starts at 0 and the names at 1, which gives "Claim 1" to "Claim 23". The names are
 * unique, and the lists below rely on that when they use a claim as its own key.
 */
const claims = Array.from({ length: 23 }, (_, number) => `Claim ${number + 1}`);
/**
 * Needs nothing from the component, so it sits outside and serves as both renderPage and
 * renderRow.
 */
const claimCard = (claim: string) => (
  <Card>
    <AppText>{claim}</AppText>
  </Card>
);

export function ListWidgets() {
  const [person, setPerson] = useState('ada');
  const [network, setNetwork] = useState('in');
  const [relative, setRelative] = useState(0);
  // The result is a function that returns the props of one panel by its key. The keys used below
  // must match the ones listed here; 'knee' starts open and 'contrast' closed.
  const panel = usePanels(['knee', 'contrast'], { open: ['knee'], doubleTap: 300 });
  // Only the items to show are taken out. Everything else is spread into both Pagers, so turning
  // the page in one moves the other and changes the text above them.
  const { shown, ...pages } = usePages(claims, 3);
  return (
    <>
      <Tabs items={people} selected={person} onSelect={setPerson} />
      <UserList
        people={relatives}
        family={family}
        selected={relative}
        onSelect={(_, position) => setRelative(position)}
      />
      <UserList
        people={relatives}
        selected={relative}
        onSelect={(_, position) => setRelative(position)}
        face="dropDown"
      />
      <ToggleButton
        items={[
          { key: 'in', title: 'In-network' },
          { key: 'out', title: 'Fuera de la red' },
        ]}
        selected={network}
        onSelect={setNetwork}
      />
      <DropDownButton
        title="Member"
        face="box"
        entries={[{ label: 'Ada Sample' }, { label: 'Ben Sample' }]}
        selected="Ada Sample"
        onSelect={({ label }) => setPerson(label)}
      />
      <RowCard>
        <LinkRow title="Help and resources" icon={House} onPress={() => {}} />
        <LinkRow title="Send me a new card by mail" note="7 to 10 days" icon={Phone} onPress={() => {}} />
      </RowCard>
      <RowCard>
        <CollapsiblePanel title="1. MRI of the knee" {...panel('knee')}>
          <Label title="Billed" value="$1,240.18" inLine />
          <Label title="You may owe" value="$1,240.18" variant="amount" inLine />
        </CollapsiblePanel>
        <CollapsiblePanel title="2. Contrast agent" {...panel('contrast')}>
          <Label title="Member ID" value="KX1001" variant="amount" />
        </CollapsiblePanel>
      </RowCard>
      <Card>
        <AppText>{shown.join(', ')}</AppText>
      </Card>
      <Pager {...pages} />
      <Pager {...pages} compact />
      <HorizontalPager items={claims.slice(0, 3)} keyOf={claim => claim} renderPage={claimCard} />
      <GrowingList items={claims} first={2} step={3} keyOf={claim => claim} renderRow={claimCard} />
    </>
  );
}
