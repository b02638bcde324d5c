/*
 * Renders sample uses of the shared widgets, with their texts and amounts written straight into
 * the code. `Gallery` puts `GallerySecond` first, then sets `Buttons` and `Inputs` among cards,
 * rows and page states. Handlers that stand for slow work share `wait`, and `Inputs` keeps its
 * typed text to itself, so no state passes between the sections.
 */
import House from 'lucide-react-native/icons/house';
import Phone from 'lucide-react-native/icons/phone';
import { useState } from 'react';
import { View } from 'react-native';
import { AnimateLoader } from './AnimateLoader';
import { AppButton } from './AppButton';
import { AppInput } from './AppInput';
import { AppText } from './AppText';
import { Card, RowCard } from './Card';
import { GallerySecond } from './GallerySecond';
import { LinkRow } from './LinkRow';
import { PageState } from './PageState';
import { Screen } from './Screen';
import { showAlert } from './showAlert';

/**
 * Each call starts a fresh two-second timer. The promise goes back to the widget that was pressed,
 * which gives it something to wait for, and it never rejects, so a failing action isn't covered
 * here.
 */
const wait = () => new Promise(resolve => setTimeout(resolve, 2000));

function Buttons() {
  // A fragment adds no view, so the buttons are laid out one by one among their neighbours in
  // `Screen`, not as one block.
  return (
    <>
      <AppButton title="Sign in" onPress={wait} />
      <AppButton title="Llamar a un representante" kind="outlined" icon={Phone} onPress={wait} />
      <AppButton title="Disabled" disabled />
      <AppButton title="Busy" busy />
      <AppButton title="Forgot user ID or password?" kind="link" />
      <AppButton
        title="Ask"
        kind="smallLink"
        onPress={() =>
          showAlert({
            title: 'Leave this page?',
            message: 'What you typed is not saved yet.',
            buttons: [{ title: 'Leave' }, { title: 'Stay', cancels: true }],
          })
        }
      />
    </>
  );
}

function Inputs() {
  const [email, setEmail] = useState('');
  // Starts filled, so the hidden characters show without typing.
  const [password, setPassword] = useState('secret');
  // The first two fields are controlled by the state above. The mobile number has a fixed value
  // and no handler: its 8 digits match the error that asks for 10.
  return (
    <>
      <AppInput label="E-mail" type="EMAIL" value={email} onChangeText={setEmail} hint="We never share it." />
      <AppInput label="Password" secureTextEntry value={password} onChangeText={setPassword} />
      <AppInput label="Mobile number" value="(202) 555-01" error="Enter all 10 digits." />
    </>
  );
}

/** Every widget on one page, to look at while working on them. */
export function Gallery() {
  // The `{' '}` before "Read the terms" keeps the gap between the sentences, as JSX drops white
  // space at a line's end.
  return (
    <Screen bottom={<AppButton title="Guardar los cambios" />}>
      <GallerySecond />
      <View>
        <AppText variant="greeting">Good morning</AppText>
        <AppText variant="title">Change your mobile number</AppText>
        <AppText variant="lead">We will text a 6-digit code to make sure it is yours.</AppText>
      </View>
      <Card>
        <AppText variant="bodyBold">Deductible</AppText>
        <AppText variant="amountLarge">$1,125</AppText>
        <AppText variant="small">
          <AppText variant="smallBold">$375 left</AppText> before your plan starts to pay.{' '}
          <AppText variant="smallBold" onPress={() => showAlert({ title: 'Terms' })}>
            Read the terms
          </AppText>
        </AppText>
      </Card>
      <Buttons />
      <Inputs />
      <RowCard>
        <LinkRow title="Help and resources" icon={House} onPress={wait} />
        <LinkRow
          title="Send me a new card by mail"
          note="It takes 7 to 10 days."
          icon={Phone}
          onPress={wait}
        />
      </RowCard>
      <AnimateLoader showLabel />
      <PageState state="loading" />
      <PageState state="failed" onRetry={wait} />
      <PageState state="refused" />
      <PageState
        state="empty"
        title="No messages yet"
        message="Ask a question about a claim, a bill or your coverage."
        action={{ title: 'Write a message', onPress: wait }}
      />
    </Screen>
  );
}
