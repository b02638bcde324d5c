/*
 * Shows one page of widget samples at a time, with a tab for each. The chosen key is held in
 * Gallery's state and picks a component out of a table, which is then drawn under the tabs inside
 * a shared Screen. The key 'steps' has no entry in that table and takes another path: its
 * component replaces the whole screen, tabs included, and hands control back through onLeave.
 */
import Phone from 'lucide-react-native/icons/phone';
import { useState } from 'react';
import { colors } from '@/themes/colors';
import { AppButton } from '../buttons/AppButton';
import { Card } from '../cards/Card';
import { SectionHeading } from '../cards/SectionHeading';
import { Tabs } from '../cards/Tabs';
import { AlertHost } from '../feedback/AlertHost';
import { AnimateLoader } from '../feedback/AnimateLoader';
import { BrandMark } from '../page/BrandMark';
import { ColorStrip } from '../page/ColorStrip';
import { FloatingButton } from '../page/FloatingButton';
import { Screen } from '../page/Screen';
import { Wave } from '../page/Wave';
import { AppText } from '../text/AppText';
import { NamedIcon } from '../text/NamedIcon';
import { ChartWidgets } from './ChartWidgets';
import { FilterWidgets } from './FilterWidgets';
import { FormWidgets } from './FormWidgets';
import { ListWidgets } from './ListWidgets';
import { MapWidgets } from './MapWidgets';
import { MessageWidgets } from './MessageWidgets';
import { PeopleWidgets } from './PeopleWidgets';
import { StepWidgets } from './StepWidgets';
import { TimeWidgets } from './TimeWidgets';
import { VideoWidgets } from './VideoWidgets';

/**
 * Gives a press handler two seconds of pending work. The promise resolves with no value and never
 * rejects, so it can't show how a button deals with a failure.
 */
const wait = () => new Promise(resolve => setTimeout(resolve, 2000));

/**
 * Holds no state; the presses that do something here just start the two-second wait.
 */
function Basics() {
  return (
    <>
      <BrandMark />
      <AppText variant="greeting">Good morning</AppText>
      <AppText variant="title">Change your mobile number</AppText>
      <AppText variant="lead">We will text a 6-digit code to make sure it is yours.</AppText>
      <SectionHeading title="For your health" link={{ title: 'See all', onPress: wait }} />
      <Card>
        <AppText variant="bodyBold">Deductible</AppText>
        <AppText variant="amountLarge">$1,125</AppText>
        <AppText variant="small">
          <AppText variant="smallBold">$375 left</AppText> before your plan starts to pay.
        </AppText>
      </Card>
      <AppButton title="Sign in" onPress={wait} />
      <AppButton title="Llamar a un representante" kind="outlined" icon={Phone} onPress={wait} />
      <AppButton title="Disabled" disabled />
      <AppButton title="Forgot user ID or password?" kind="link" onPress={wait} />
      <AnimateLoader showLabel />
      <NamedIcon name="idCard" />
      <ColorStrip thickness={4} />
      <Wave topColor={colors.core1Light} bottomColor={colors.core3Standard} screenWidth={335} isPortrait />
    </>
  );
}

/**
 * The values are components, not elements, so a page is created only when it is chosen. A new
 * entry also gets a tab and widens the Page type, with no other change.
 */
const pages = {
  basics: Basics,
  charts: ChartWidgets,
  forms: FormWidgets,
  filters: FilterWidgets,
  lists: ListWidgets,
  maps: MapWidgets,
  messages: MessageWidgets,
  people: PeopleWidgets,
  times: TimeWidgets,
  video: VideoWidgets,
};
/** Steps need the whole page. */
type Page = keyof typeof pages | 'steps';
/**
 * Object.keys is typed as string[], hence the cast. Tabs follow the order of the table, with
 * 'steps' last, and the key doubles as the title: { key: 'charts', title: 'charts' }.
 */
const tabs = [...(Object.keys(pages) as Page[]), 'steps' as const].map(key => ({ key, title: key }));

/** Shows every widget, for working on them. Members never see it. */
export default function Gallery() {
  const [page, setPage] = useState<Page>('basics');
  // This return must stay below useState, since hooks have to run in the same order on every
  // render. It also narrows page to the keys of the table for the lookup that follows.
  if (page === 'steps') return <StepWidgets onLeave={() => setPage('basics')} />;
  // The capital letter matters: JSX would read a lowercase name as a built-in element. Another
  // page means another component type, so React unmounts the old one and its state is lost.
  const Widgets = pages[page];
  return (
    <>
      <Screen floating={<FloatingButton title="Help" icon={Phone} toggle={() => {}} />}>
        <Tabs items={tabs} selected={page} onSelect={setPage} />
        <Widgets />
      </Screen>
      <AlertHost />
    </>
  );
}
