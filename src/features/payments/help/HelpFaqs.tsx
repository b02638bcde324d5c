/*
 * Shows the questions that fit the member's kind of plan as collapsible panels, with the footer
 * links below. filterAccordionContent picks the entries from the texts, and each line of an answer
 * becomes its own PhoneText.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { RowCard } from '@/components/cards/Card';
import { CollapsiblePanel } from '@/components/cards/CollapsiblePanel';
import { PhoneText } from '@/components/outside/PhoneText';
import { AppText } from '@/components/text/AppText';
import { getPlanKind } from '@/member/plan/memberFlags';
import { useTexts } from '@/member/texts';
import { textColumn } from '@/themes/metrics';
import { filterAccordionContent } from '../rules/texts';
import { FooterLinks } from './FooterLinks';

/** Frequently asked questions about payments. They are part of the texts. */
export function HelpFaqs() {
  // Headers and lines serve as React keys, so a header must be unique among the panels and a line
  // within its answer. An entry without content yields one empty line.
  const texts = useTexts('payments');
  const kind = useSelector(getPlanKind);
  return (
    <View style={{ gap: 15, maxWidth: textColumn }}>
      <AppText variant="title">{texts.faqHeader}</AppText>
      <RowCard>
        {filterAccordionContent(texts, kind).map(({ header, content = '' }, position) => (
          // The first panel is open, because "Other ways to pay" links to it.
          <CollapsiblePanel key={header} title={header} startsOpen={position === 0}>
            {content.split('\n').map(line => (
              <PhoneText key={line}>{line}</PhoneText>
            ))}
          </CollapsiblePanel>
        ))}
      </RowCard>
      <FooterLinks isOnHelp />
    </View>
  );
}
