import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SSProviderImageCard } from '@/care/provider/SSProviderImageCard';
import { KeptStep } from '@/components/form/StepFrame';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { shortName } from '@/format/people';
import { useTexts } from '@/member/texts';
import { useHardwareBack } from '@/native/input/useHardwareBack';
import { fill } from '@/texts/fill';
import type { VisitFacts } from './useVisit';

/** All questions belong to the first step, because their number depends on the office. */
const STEPS = [/^(type|more|question \d+)$/, /^time$/, /^contact$/, /^review$/];

interface VisitPageProps extends PropsWithChildren {
  /** Shown above everything else. */
  first?: ReactNode;
  visit: VisitFacts;
  /** Identifies the page, so that each one starts scrolled to the top. */
  name: string;
  /** The question for the member. */
  title?: string;
  note?: string;
  /** Returns to the previous step. Without it, going back leaves the booking. */
  onBack?: () => void;
  bottom?: ReactNode;
}

/** The page for one step of a booking. The provider and the patient are always shown at the top. */
export function VisitPage(props: VisitPageProps) {
  const { first, visit, name, title, note, onBack, bottom, children } = props;
  const { provider, patient } = visit;
  const navigation = useTexts('appNavigation');
  const texts = useTexts('appointmentScheduling');
  const step = STEPS.findIndex(pages => pages.test(name)) + 1;
  useHardwareBack(() => {
    onBack?.();
    return true;
  }, onBack !== undefined);
  return (
    <KeptStep key={name} name={name}>
      <AppHeader
        text={visit.isAskedFor ? texts.askForVisit : navigation.appointmentScheduling}
        onBack={onBack}
      />
      <Screen bottom={bottom}>
        {first}
        <View style={styles.who}>
          <SSProviderImageCard provider={provider} />
          <View style={styles.names}>
            <AppText variant="bodyBold">{provider.providerDisplayName}</AppText>
            <AppText variant="note">
              {[provider.providerPrimarySpecialty, fill(texts.forWhom, { name: shortName(patient) })]
                .filter(Boolean)
                .join(' · ')}
            </AppText>
          </View>
        </View>
        {step ? (
          <AppText variant="smallBold">{fill(texts.step, { step, count: STEPS.length })}</AppText>
        ) : null}
        {title ? <AppText variant="title">{title}</AppText> : null}
        {note ? <AppText variant="note">{note}</AppText> : null}
        {children}
      </Screen>
    </KeptStep>
  );
}

const styles = StyleSheet.create({
  who: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  names: { flex: 1 },
});
