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

/** The office decides how many questions it asks about the visit; all of them are part of the first step. */
const STEPS = [/^(type|more|question \d+)$/, /^time$/, /^contact$/, /^review$/];

interface VisitPageProps extends PropsWithChildren {
  /** Above all else. */
  first?: ReactNode;
  visit: VisitFacts;
  /** Stands for the page, so that each opens at its top. */
  name: string;
  /** What the member is asked. */
  title?: string;
  note?: string;
  /** To the step before. The first page leaves the booking. */
  onBack?: () => void;
  bottom?: ReactNode;
}

/** One step of a booking. With whom, and for whom, always stands above it. */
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
