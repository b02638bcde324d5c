/*
 * Renders a second set of sample widgets, mostly those that need a choice, a page or an open state
 * to show anything. `GallerySecond` draws banners, filled-in HTML and a modal, then hands over to
 * `Choices` for selections and `Sections` for panels and paging. The constants at the top are
 * sample data, which those parts read and never change. State stays in the component that uses it,
 * so a selection, a page or the open modal is lost when that component unmounts.
 */
import Phone from 'lucide-react-native/icons/phone';
import { useState } from 'react';
import { View } from 'react-native';
import { AppButton } from './AppButton';
import { AppModal } from './AppModal';
import { AppText } from './AppText';
import { Card, RowCard } from './Card';
import { CheckBox, CheckBoxes } from './CheckBox';
import { CollapsiblePanel } from './CollapsiblePanel';
import { ColorStrip } from './ColorStrip';
import { DropDownButton } from './DropDownButton';
import { DualButtons } from './DualButtons';
import { FloatingButton } from './FloatingButton';
import { GrowingList } from './GrowingList';
import { HorizontalPager } from './HorizontalPager';
import { HtmlViewer } from './HtmlViewer';
import { InfoTip } from './InfoTip';
import { Label } from './Label';
import { MessageBanner } from './MessageBanner';
import { NamedIcon } from './NamedIcon';
import { Pager } from './Pager';
import { RadioButtons } from './RadioButtons';
import { SwitchRow } from './SwitchRow';
import { showAlert } from './showAlert';
import { Tabs } from './Tabs';
import { ToggleButton } from './ToggleButton';
import { usePages } from './usePages';
import { usePanels } from './usePanels';
import { Wave } from './Wave';

/**
 * The keys are what `Tabs` gets as `selected` and what the state in `Choices` holds; the titles
 * are only for show. Renaming a key means changing the initial state too.
 */
const people = [
  { key: 'ada', title: 'Ada' },
  { key: 'ben', title: 'Ben', badge: 3 },
  { key: 'family', title: 'Whole family' },
  { key: 'rest', title: 'Medicamentos con receta' },
] as const;
const networks = [
  { key: 'in', title: 'In-network' },
  { key: 'out', title: 'Fuera de la red' },
] as const;
/**
 * The index runs from 0 to 22, so adding 1 gives "Claim 1" to "Claim 23". The texts must stay
 * distinct, because both lists below use the text itself as the key.
 */
const claims = Array.from({ length: 23 }, (_, number) => `Claim ${number + 1}`);
/**
 * Goes through `HtmlViewer` with its default markup, so no tag is stripped by the regular
 * expression. "[firstName]" is replaced by the escaped value, so "Ada <b>" becomes "Ada &lt;b>"
 * and shows as letters instead of turning the rest bold. The `script` element is on the list of
 * ignored tags and isn't rendered, and a press on the link passes the `https` test before it
 * opens.
 */
const html = `<h2>What it covers</h2><p>Ask <b>[firstName]</b> about <i>physical therapy</i>, or
  <a href="https://example.com">read more</a>.</p><ul><li>30 visits</li><li>No copay</li></ul><script>alert(1)</script>`;

/**
 * The tabs, toggle, radio buttons, tick boxes and switch are controlled: each gets its value from
 * state here and reports changes to the setter. The two drop-downs have empty handlers instead, so
 * a choice in them changes nothing here, and the first is always given "Ada Sample".
 */
function Choices() {
  const [person, setPerson] = useState<string>('ada');
  const [network, setNetwork] = useState<string>('in');
  // Must equal the `value` of one of the radio options, not its label.
  const [choice, setChoice] = useState('full');
  // Holds the values of the ticked options. One of three is ticked at first, which is below the
  // `most` of 2.
  const [ticked, setTicked] = useState<string[]>(['a']);
  const [isOn, setOn] = useState(true);
  // Also decides the error: while this is false, the first render included, the box gets "Tick the
  // box to go on."; once it is true, the error is `undefined`.
  const [agreed, setAgreed] = useState(false);
  return (
    <>
      <Tabs items={people} selected={person} onSelect={setPerson} />
      <ToggleButton items={networks} selected={network} onSelect={setNetwork} />
      <DropDownButton
        title="Member"
        face="box"
        entries={[{ label: 'Ada Sample' }, { label: 'Ben Sample' }]}
        selected="Ada Sample"
        onSelect={() => {}}
      />
      <DropDownButton
        title="Use it for"
        entries={[{ label: 'Calls and texts' }, { label: 'Texts' }]}
        placeholder="Choose one"
        onSelect={() => {}}
        error="Choose what we may use it for."
      />
      <RadioButtons
        title="How much do you want to pay?"
        options={[
          { value: 'full', label: 'All of it', note: '$412.50' },
          { value: 'other', label: 'Another amount' },
        ]}
        selected={choice}
        onSelect={setChoice}
      />
      <View>
        <CheckBoxes
          options={[
            { value: 'a', label: 'Medical' },
            { value: 'b', label: 'Dental' },
            { value: 'c', label: 'Vision' },
          ]}
          most={2}
          checked={ticked}
          onChange={setTicked}
        />
      </View>
      <CheckBox isChecked={agreed} onChange={setAgreed} error={agreed ? undefined : 'Tick the box to go on.'}>
        Text me reminders about my care. Message rates may apply.{' '}
        <AppText variant="smallBold" onPress={() => showAlert({ title: 'Terms' })}>
          Read the terms
        </AppText>
      </CheckBox>
      <SwitchRow title="Notificaciones" note="Claims, messages, bills" isOn={isOn} onChange={setOn} />
    </>
  );
}

function Sections() {
  // `panel` is a function: called with a panel's id, it returns the props to spread on that panel.
  // The ids used below have to match this list, and "knee" is also named in `open`.
  const panel = usePanels(['knee', 'contrast'], { open: ['knee'], doubleTapForAll: true });
  // `shown` is taken out for the card, and the rest goes to both pagers. As they share the result
  // of one call, they can't disagree about the page. `GrowingList` gets the whole of `claims`
  // instead, so paging doesn't affect it.
  const { shown, ...pages } = usePages(claims, 3);
  return (
    <>
      <RowCard>
        <CollapsiblePanel title="1. MRI of the knee" {...panel('knee')}>
          <Label title="Billed" value="$1,240.18" inLine />
          <Label title="You may owe" value="$1,240.18" variant="amount" inLine />
        </CollapsiblePanel>
        <CollapsiblePanel title="2. Contrast agent" iconType="plus" {...panel('contrast')}>
          <Label title="Member ID" value="KX1001" variant="amount" />
        </CollapsiblePanel>
      </RowCard>
      <Card>
        {shown.map(claim => (
          <AppText key={claim}>{claim}</AppText>
        ))}
      </Card>
      <Pager {...pages} />
      <Pager {...pages} compact />
      <HorizontalPager
        items={['First', 'Second', 'Third']}
        keyOf={page => page}
        renderPage={page => (
          <Card>
            <AppText variant="heading">{page}</AppText>
          </Card>
        )}
      />
      <GrowingList
        items={claims}
        first={2}
        step={3}
        scrolls={false}
        keyOf={claim => claim}
        renderRow={claim => (
          <Card>
            <AppText>{claim}</AppText>
          </Card>
        )}
      />
    </>
  );
}

export function GallerySecond() {
  // Set to true by the right one of the two buttons, and back to false by dismissing the modal or
  // pressing "Cancel". "Call now" shows an alert and leaves this as it is.
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <ColorStrip thickness={4} />
      <MessageBanner level="error" title="Why it was denied" onClose={() => {}}>
        The plan needs a prior authorization for this scan.
      </MessageBanner>
      <MessageBanner level="warning">Check the number below, then try again.</MessageBanner>
      <MessageBanner level="success" link={{ title: 'See your care team', onPress: () => {} }}>
        Dr. Okafor is on your care team.
      </MessageBanner>
      <MessageBanner>
        <HtmlViewer value={html} places={{ firstName: 'Ada <b>' }} />
      </MessageBanner>
      <View style={{ flexDirection: 'row', alignItems: 'center' }}>
        <AppText variant="bodyBold">Deductible</AppText>
        <InfoTip title="Deductible">What you pay each year before your plan starts to pay.</InfoTip>
        <NamedIcon name="idCard" />
        <NamedIcon name="not there" />
      </View>
      <DualButtons left={{ title: 'Cancelar' }} right={{ title: 'Guardar', onPress: () => setOpen(true) }} />
      <AppModal
        isVisible={isOpen}
        picture={Phone}
        title="Do you need help?"
        message="Call us every day from 8 a.m. to 8 p.m."
        closable
        onDismiss={() => setOpen(false)}
        buttons={[
          { title: 'Call now', onPress: () => showAlert({ title: '1-800-555-0100' }) },
          { title: 'Cancel', kind: 'outlined', onPress: () => setOpen(false) },
        ]}
      />
      <Choices />
      <Sections />
      <Wave topColor="#E1F3F9" bottomColor="#004F8A" screenWidth={335} isPortrait />
      <AppButton title="" />
      <View style={{ height: 80 }}>
        <FloatingButton title="Help" icon={Phone} toggle={() => {}} />
      </View>
    </>
  );
}
