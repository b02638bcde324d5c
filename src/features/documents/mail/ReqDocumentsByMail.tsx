/*
 * Lets the member choose a language and documents to be printed, and orders them by mail. The
 * offered choices and the selected documents live in the store, while the language and the scroll
 * position belong to this page. Each section reports where it was laid out, and these places link
 * the tabs to the page in both directions. As on the other order page, a changed choice gives the
 * order button a new key.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type NativeScrollEvent, ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Tabs } from '@/components/cards/Tabs';
import { CheckBoxes } from '@/components/form/CheckBox';
import { RadioButtons } from '@/components/form/RadioButtons';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { sendEvent } from '@/services/analytics';
import { documents } from '../state';
import { MailingAddress } from './MailingAddress';
import { OrderByMail } from './OrderByMail';

/** The code for Spanish in the plan's print service. */
const SPANISH = '2';

/**
 * The key ties together a tab, its section and the section's measured place. The whole list is
 * also given to the tabs as their items.
 */
interface Section {
  key: string;
  title: string;
  content: ReactNode;
}

/**
 * Orders plan documents on paper, with choices in four sections. The tabs scroll to these, and follow the page as it
 * scrolls.
 */
export default function ReqDocumentsByMail() {
  const texts = useTexts('documentAndForms');
  const dispatch = useDispatch();
  const page = useRef<ScrollViewInstance>(null);
  // The top of each section within the scrolled content, by key. Sections fill it in as they are
  // laid out, and one that is missing counts as being at 0.
  const [places, setPlaces] = useState<Readonly<Record<string, number>>>({});
  const [shown, setShown] = useState('language');
  // The tab that was pressed last. It is a ref because only the scroll handler reads it, so
  // changing it needn't draw the page again.
  const pressed = useRef('');
  // The app's language only sets the first choice. Both codes match ids in CHOICES_BY_MAIL.
  const [language, setLanguage] = useState(useLanguage() === 'es' ? SPANISH : '1');
  const [isMissing, setMissing] = useState(false);
  /** A changed selection counts as a new order. */
  const [orderNumber, setOrderNumber] = useState(0);
  const { successData: offered, modifiedValues: papers } = useSelector(documents.read);
  const types = offered?.documentType ?? [];
  useEffect(() => {
    dispatch(documents.actions.reqDocByMailRequest());
  }, [dispatch]);

  // Papers are recognized by name, not by id, both here and in the order. Their names must
  // therefore differ.
  const wanted = papers.filter(({ selected }) => selected).map(({ name }) => name);
  // Replaces the whole selection: papers that aren't named are deselected, and an empty list
  // clears them all.
  const select = (names: readonly string[]) => {
    const chosen = papers.map(paper => ({ ...paper, selected: names.includes(paper.name) }));
    dispatch(documents.actions.actionSelectedDocsByMail(chosen));
  };
  // For changes made by the member. After a sent order, `select` is called directly instead,
  // because a new order number would replace the button and its news of success.
  const choose = (names: string[]) => {
    setMissing(false);
    setOrderNumber(orderNumber + 1);
    select(names);
  };
  // Returns undefined if nothing is selected, so that OrderByMail sends nothing, and shows the
  // error at the check boxes.
  const order = () => {
    setMissing(!wanted.length);
    return wanted.length ? { documents: wanted, language } : undefined;
  };
  const sections: Section[] = [
    {
      key: 'language',
      title: texts.mailLanguage,
      content: (
        <RadioButtons
          options={(offered?.langauges ?? []).map(({ name, id }) => ({ value: id, label: name }))}
          selected={language}
          onSelect={chosen => {
            setLanguage(chosen);
            setOrderNumber(orderNumber + 1);
          }}
          columns={2}
        />
      ),
    },
    {
      key: 'type',
      title: texts.mailType,
      content: (
        <AppText>{types.map(({ name }) => (name === 'ALL' ? texts.allTypes : name)).join(', ')}</AppText>
      ),
    },
    {
      key: 'documents',
      title: texts.mailDocuments,
      content: (
        <CheckBoxes
          error={isMissing ? texts.chooseDocument : undefined}
          options={papers.map(({ name }) => ({ value: name, label: texts.printedDocuments[name] ?? name }))}
          checked={wanted}
          onChange={choose}
        />
      ),
    },
    { key: 'address', title: texts.mailAddress, content: <MailingAddress /> },
  ];
  const follow = ({ contentOffset: { y }, contentSize, layoutMeasurement }: NativeScrollEvent) => {
    // The 1 leaves room for fractions: with a content height of 1500 and a window of 600, the end
    // is reached from 899 on.
    const isAtEnd = y + layoutMeasurement.height >= contentSize.height - 1;
    // The last sections can't get to the top, so the pressed one counts as long as it is visible there.
    const reached = sections.findLast(({ key }) => y >= (places[key] ?? 0))?.key ?? 'language';
    // In that example the page can't scroll beyond 900. If the address starts at 1200 and the
    // documents at 850, the documents are the section reached, but a pressed address stays marked
    // since 1200 is below the top edge. A pressed section at 300 has left the top, so the reached
    // one counts.
    setShown(isAtEnd && (places[pressed.current] ?? 0) > y ? pressed.current : reached);
  };
  const lead = (key: string) => {
    sendEvent('benefits detail scenario', 'my account navigation', 'mailing address');
    // Set before scrolling, so that the scroll events that follow already find the new key.
    pressed.current = key;
    page.current?.scrollTo({ y: places[key], animated: true });
    setShown(key);
  };
  return (
    <>
      <AppHeader text={texts.byMail} />
      <Screen
        scrolls={false}
        bottom={
          <OrderByMail
            key={orderNumber}
            title={texts.order}
            creator={documents.actions.eocRequest}
            orderOf={order}
            onSent={() => select([])}
          />
        }
      >
        <Tabs items={sections} selected={shown} onSelect={lead} />
        <ScrollView ref={page} scrollEventThrottle={100} onScroll={({ nativeEvent }) => follow(nativeEvent)}>
          {sections.map(({ key, title, content }) => (
            <View
              key={key}
              style={styles.section}
              onLayout={({ nativeEvent }) => setPlaces(now => ({ ...now, [key]: nativeEvent.layout.y }))}
            >
              <AppText variant="heading">{title}</AppText>
              {content}
            </View>
          ))}
        </ScrollView>
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({ section: { gap: 10, paddingVertical: 15 } });
