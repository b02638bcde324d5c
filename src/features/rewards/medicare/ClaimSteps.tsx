/*
 * Draws a numbered list from the rewards texts and, if the caller passes onJoin, puts a link under
 * the first step. Leaving onJoin out is how the caller gets the same steps without a way to join.
 */
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { ItemList } from '@/components/lists/ItemList';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';

/** The steps from joining to paying with the card. */
export function ClaimSteps({ onJoin }: { onJoin?: () => void }) {
  // The first step is a separate text because the link belongs to it. Put before the others, it
  // gets place 0 and the number 1. The link's label repeats the step's text, so that it makes
  // sense when read on its own.
  const { healthyClaimFirst, healthyClaimLink, healthyClaimSteps } = useTexts('rewards');
  return (
    <Card>
      <ItemList style={styles.steps}>
        {[healthyClaimFirst, ...healthyClaimSteps].map((step, place) => (
          <View key={step} style={styles.step}>
            <AppText variant="bodyBold">{place + 1}.</AppText>
            <View style={styles.text}>
              <AppText>{step}</AppText>
              {place === 0 && onJoin ? (
                <AppButton
                  kind="smallLink"
                  title={healthyClaimLink}
                  label={`${healthyClaimFirst} ${healthyClaimLink}`}
                  onPress={onJoin}
                  style={styles.link}
                />
              ) : null}
            </View>
          </View>
        ))}
      </ItemList>
    </Card>
  );
}

const styles = StyleSheet.create({
  steps: { rowGap: 8 },
  step: { flexDirection: 'row', gap: 10 },
  text: { flex: 1 },
  link: { alignSelf: 'flex-start', marginBottom: -8 },
});
