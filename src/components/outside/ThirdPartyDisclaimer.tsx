import { StyleSheet } from 'react-native';
import type { DisclaimerTexts } from '@/texts/disclaimers';
import { AppButton } from '../buttons/AppButton';
import type { Press } from '../buttons/usePress';
import { Card } from '../cards/Card';
import { Screen } from '../page/Screen';
import { AppText } from '../text/AppText';
import { NamedIcon } from '../text/NamedIcon';
import { Points } from '../text/Points';

interface ThirdPartyDisclaimerProps {
  content: DisclaimerTexts;
  /** The name of the other site's logo. */
  logo?: string;
  /** Opens the link. */
  onAccept: Press;
  onDecline: Press;
}

/** Tells the member that a link leaves the app, and asks whether to continue. */
export function ThirdPartyDisclaimer({ content, logo, onAccept, onDecline }: ThirdPartyDisclaimerProps) {
  const { bodyTitle, bodyDescriptionOne, bodySubTitle, bodyDescriptionTwo } = content;
  const points = bodyDescriptionTwo?.split('\n').filter(Boolean) ?? [];
  const hasBody = Boolean(bodyTitle || bodyDescriptionOne || bodySubTitle || points.length);
  const sign = logo ? <NamedIcon name={logo} size={36} /> : null;
  return (
    <Screen
      bottom={
        <>
          <AppButton title={content.headerYesButton} onPress={onAccept} />
          <AppButton kind="outlined" title={content.headerNoButton} onPress={onDecline} />
        </>
      }
    >
      <AppText variant="title">{content.headerTitle}</AppText>
      <AppText>{content.headerDescriptionOne}</AppText>
      {content.headerDescriptionTwo ? <AppText>{content.headerDescriptionTwo}</AppText> : null}
      {hasBody ? (
        <Card style={styles.body}>
          {sign}
          {bodyTitle ? <AppText variant="heading">{bodyTitle}</AppText> : null}
          {bodyDescriptionOne ? <AppText>{bodyDescriptionOne}</AppText> : null}
          {bodySubTitle ? <AppText variant="bodyBold">{bodySubTitle}</AppText> : null}
          <Points of={points} />
        </Card>
      ) : (
        sign
      )}
      {content.FooterContent ? <AppText variant="note">{content.FooterContent}</AppText> : null}
    </Screen>
  );
}

const styles = StyleSheet.create({ body: { gap: 10 } });
