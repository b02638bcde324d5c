/*
 * Shows what the member can redeem and where the card will go, with wording that depends on two
 * questions: whether there is already a gift card, and whether the member is being helped by
 * someone else. The total, the address and any problem come from the parent, so this component
 * loads nothing itself.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { Label } from '@/components/text/Label';
import { formatMoney } from '@/format/money';
import { getHelpedName } from '@/member/plan/contracts';
import { useTexts } from '@/member/texts';
import { useModule } from '@/navigation/useModule';
import type { RewardsTotal } from '@/services/member/rewards';
import { fill } from '@/texts/fill';
import type { RewardsScreens } from '../screens';
import { hasGiftCard } from '../total';
import { MailedTo } from './MailedTo';
import type { useMailingAddress } from './useMailingAddress';
import { useNews } from './useNews';
import { useRedemptionEvents } from './useRedemptionEvents';

interface CardOfferProps {
  total: RewardsTotal;
  /**
   * The whole result of the hook, called by the parent. Its state and retry drive only the address
   * part, so the amount stays visible while the address loads or fails.
   */
  mail: ReturnType<typeof useMailingAddress>;
  problem?: string;
}

/** The amount that can be redeemed, and the address for the card. This is everything that the button below uses. */
export function CardOffer({ total, mail, problem }: CardOfferProps) {
  const texts = useTexts('rewards');
  // Set when a caregiver is acting for the member. It then appears in the title, and the link for
  // changing the address is left out.
  const name = useSelector(getHelpedName);
  const { navigate } = useModule<RewardsScreens>();
  const { changeAddress } = useRedemptionEvents();
  // Members with a card get the texts about reloading it, and a banner without the title about
  // keeping the card.
  const hasCard = hasGiftCard(total);
  // The problem is handed over here as well as shown in the banner below the title.
  useNews(problem);
  // Logs the press first, then opens the screen for another address.
  const change = () => {
    changeAddress();
    navigate('redeemRewardsModel');
  };
  return (
    <>
      <AppText variant="title">{name ? fill(texts.redemTitleOf, { name }) : texts.redemTitle}</AppText>
      {problem ? <MessageBanner level="error">{problem}</MessageBanner> : null}
      <Card style={styles.card}>
        <Label
          title={hasCard ? texts.redeemAvailableReload : texts.redeemAvailable}
          value={formatMoney(total.availableToRedeem)}
          variant="amountLarge"
        />
        <PageState state={mail.state} onRetry={mail.retry} shape={<View style={styles.coming} />}>
          <View style={styles.mail}>
            <MailedTo title={hasCard ? texts.cardMailGoesTo : texts.cardGoesTo} address={mail.address} />
            {/* Caregivers can't change the member's address. */}
            {name ? null : (
              <AppButton
                kind="link"
                title={texts.changeAddress}
                label={texts.changeAddressTitle}
                onPress={change}
              />
            )}
          </View>
        </PageState>
        <MessageBanner title={hasCard ? undefined : texts.keepCardTitle}>
          {hasCard ? texts.redemReloadPar1 : texts.keepCardText}
        </MessageBanner>
      </Card>
      <AppText variant="note">{texts.redemParagraph1}</AppText>
    </>
  );
}

const styles = StyleSheet.create({
  card: { gap: 15 },
  coming: { minHeight: 90 },
  mail: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 15 },
});
