/*
 * Builds the press handlers for the links of the rewards center. Every handler opens a link and
 * logs the press, though the order of the two differs between them. They share one path,
 * learnMore, which logs the card that a link belongs to, logs the move to a web page and opens the
 * link. Partners' cards on phones leave that path, because they are logged under other names.
 */
import { useIsWide } from '@/components/page/useIsWide';
import { useTexts } from '@/member/texts';
import { useTrackPress } from '@/member/useTrackPress';
import { sendEvent } from '@/services/analytics';
import { partnerOf } from '../partners';
import { useIsOlder } from '../useIsOlder';
import { useRewardsLink } from '../useRewardsLink';

/**
 * The keys name the texts that hold each card's link, and the values are what is logged for it.
 */
const CARDS = {
  yourRewardsCardOneButtonLink: 'Vaska365_Explore_Offers',
  yourRewardsCardTwoButtonLink: 'Local_Activities_See_Activities',
  yourRewardsCardThreeButtonLink: 'Well_Being_See_More',
} as const;

/** The links of the rewards center, which also log each press. */
export function useCenterLinks() {
  const texts = useTexts('rewards');
  const trackPress = useTrackPress();
  const openLink = useRewardsLink();
  const isWide = useIsWide();
  const isOlder = useIsOlder();

  const tell = (subSubCapability: string, subCapability = 'Rewards_Center', capability = 'Rewards') =>
    trackPress({ capability, subCapability, subSubCapability });

  const learnMore = (link: string) => {
    // A link that matches none of these texts logs no card. The loop doesn't stop at a match, so
    // cards that share a link are each logged.
    for (const [card, event] of Object.entries(CARDS))
      if (link === texts[card as keyof typeof CARDS]) tell(event);
    sendEvent('Rewards Center Page', 'webview Scenario', 'navigating to webview page');
    openLink(link);
  };
  return {
    /** On phones, the partners' cards have another name in the log. */
    openCard(link: string) {
      const partner = partnerOf(link, texts);
      // The partner's name is logged below instead of the one in CARDS, so this path must not
      // reach learnMore as well.
      if (isWide || isOlder || !partner) return learnMore(link);
      tell(partner === texts.vaska365 ? 'VASKA365_EXPLORE_OFFERS' : 'WELL_BEING_SEE_MORE');
      openLink(link);
    },
    openTerms() {
      learnMore(texts.touButtonLink);
      tell('TERMS_AND_CONDITIONS', 'ACTIVATION', 'REWARDS');
      sendEvent('Rewards Center Page', 'Activation Scenario', 'user has clicked on terms and conditions');
    },
    openFooterTerms() {
      learnMore(texts.touButtonLink);
      tell('TERMS_AND_CONDITIONS', 'REWARDS_CENTER', 'REWARDS');
    },
    learnHowToJoin() {
      tell('Learn_More', 'INACTIVE_REWARDS_CENTER', 'REWARDS');
      sendEvent(
        'Rewards Center Page',
        'Inactive rewards Scenario',
        'user has clicked Inactive rewards learn more button',
      );
      learnMore(texts.inActiveRewardsButtonOneLink);
    },
    openRide() {
      // The button's text and the extra fields don't fit through tell, so trackPress is called
      // directly.
      trackPress(
        { capability: 'Rewards', subCapability: 'Rewards_Center', subSubCapability: 'Lyft_Learn_More' },
        texts.rideButtonText,
        { link_type: 'medc button', medc_platform: 'digital' },
      );
      learnMore(texts.rideButtonLink);
    },
  };
}
