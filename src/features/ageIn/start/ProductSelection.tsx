/*
 * Renders an editors' card about plans, where each part appears only if its text is present. The
 * button reports the press to both analytics and the step record, then opens the card's link.
 */
import { StyleSheet } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { openWebPage } from '@/components/outside/openWebPage';
import { AppText } from '@/components/text/AppText';
import { sendEvent } from '@/services/analytics';
import { isTablet } from '@/themes/metrics';
import type { AgeInContentCard } from '../blocks/dataMapper';
import { useRecordStep } from '../useRecordStep';

/** Opens the page for comparing and buying Medicare plans. */
export function ProductSelection(card: AgeInContentCard) {
  // buttonText alone decides whether the button is drawn; buttonLink is not checked until the
  // press.
  const { headerTitle, content, buttonText, buttonLink, subContent1 } = card;
  const record = useRecordStep('MEDICARE_PLANNING_CENTER');
  // Both reports are sent before the link is tested, so a press on a card without a link is still
  // counted.
  const shop = () => {
    sendEvent('cta_click', { cta_name: 'rightsizer', cta_type: 'age-in hub' });
    record('HELP_ME_SHOP_PLANS');
    if (buttonLink) openWebPage(buttonLink);
  };
  return (
    <Card style={styles.card}>
      {headerTitle ? <AppText variant="heading">{headerTitle}</AppText> : null}
      {content ? <AppText>{content}</AppText> : null}
      {buttonText ? (
        <AppButton kind="outlined" title={buttonText} onPress={shop} style={isTablet && styles.button} />
      ) : null}
      {subContent1 ? <AppText variant="note">{subContent1}</AppText> : null}
    </Card>
  );
}

/**
 * The button width applies on tablets only; elsewhere style receives false, which React Native
 * ignores.
 */
const styles = StyleSheet.create({ card: { gap: 10 }, button: { width: '45%' } });
