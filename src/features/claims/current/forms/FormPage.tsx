/*
 * Lays out a page about a paper form: title, whatever the caller adds, explanation, numbered
 * steps, and a button at the bottom that downloads the form. SubmitClaim and SubmitAppeal supply
 * the texts. The form decides which address is used, and useFormDownload finds it for the member's
 * contract.
 */
import FileDown from 'lucide-react-native/icons/file-down';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { PhoneText } from '@/components/outside/PhoneText';
import { AppHeader } from '@/components/page/AppHeader';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import type { Form } from './addressOf';
import { useFormDownload } from './useFormDownload';

interface FormPageProps extends PropsWithChildren {
  /**
   * Chooses the address of the form, not its texts, which the caller has to match to it.
   */
  form: Form;
  /** The name under which the form is saved. */
  file: string;
  title: string;
  text: string;
  /** One step per line. */
  steps: string;
}

/** What a paper form is for, how to send it, and the form itself. */
export function FormPage({ form, file, title, text, steps, children }: FormPageProps) {
  const { downloadForm } = useTexts('claims');
  // The steps below are split at line breaks and numbered from 1: 'Fill it in\nSend it' gives 1
  // and 2. The text of a step is also its key, so no two steps of a form may read the same.
  const download = useFormDownload(form, file);
  return (
    <>
      <AppHeader title="claims" hideMenu />
      <Screen bottom={<AppButton icon={FileDown} title={downloadForm} onPress={download} />}>
        <AppText variant="title">{title}</AppText>
        {children}
        <PhoneText>{text}</PhoneText>
        <Card style={styles.steps}>
          {steps.split('\n').map((step, position) => (
            <View key={step} style={styles.step}>
              <AppText variant="bodyBold">{position + 1}</AppText>
              <AppText style={styles.text}>{step}</AppText>
            </View>
          ))}
        </Card>
      </Screen>
    </>
  );
}

/**
 * The flex on the text keeps a long step within the row, wrapped beside its number.
 */
const styles = StyleSheet.create({
  steps: { gap: 12 },
  step: { flexDirection: 'row', gap: 12 },
  text: { flex: 1 },
});
