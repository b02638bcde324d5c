import Car from 'lucide-react-native/icons/car';
import HeartHandshake from 'lucide-react-native/icons/heart-handshake';
import MapPin from 'lucide-react-native/icons/map-pin';
import Tag from 'lucide-react-native/icons/tag';
import { AppButton } from '@/components/buttons/AppButton';
import { ActionCard } from '@/components/cards/ActionCard';
import { SectionHeading } from '@/components/cards/SectionHeading';
import { Columns } from '@/components/page/Columns';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useIsOlder } from '../useIsOlder';
import { useCenterLinks } from './useCenterLinks';

/** Offers from the programme's partners. */
export function Offers({ isGroup }: { isGroup: boolean }) {
  const texts = useTexts('rewards');
  const { openCard, openRide, openFooterTerms } = useCenterLinks();
  const isOlder = useIsOlder();
  const cards = [
    {
      icon: Tag,
      title: texts.yourRewardsCardOneTitle,
      text: texts.yourRewardsCardOneDesc,
      button: texts.yourRewardsCardOneButtonText,
      link: texts.yourRewardsCardOneButtonLink,
    },
    {
      icon: MapPin,
      title: texts.yourRewardsCardTwoTitle,
      text: texts.yourRewardsCardTwoDesc,
      button: texts.yourRewardsCardTwoButtonText,
      link: texts.yourRewardsCardTwoButtonLink,
    },
    {
      icon: HeartHandshake,
      title: texts.yourRewardsCardThreeTitle,
      text: texts.yourRewardsCardThreeDesc,
      button: texts.yourRewardsCardThreeButtonText,
      link: isOlder ? texts.yourRewardsCardThreeButtonLink : texts.yourRewardsCardThreeButtonNewLink,
    },
  ];
  return (
    <>
      <SectionHeading title={texts.yourRewardsHeader} />
      <Columns>
        {cards.map(({ button, link, ...card }) => (
          <ActionCard
            key={link}
            fillsRow
            {...card}
            links={[{ title: button, onPress: () => openCard(link) }]}
          />
        ))}
        <ActionCard
          fillsRow
          icon={Car}
          title={texts.rideHeaderTitle}
          text={texts.rideDescription}
          links={[{ title: texts.rideButtonText, onPress: openRide }]}
        />
      </Columns>
      {isOlder ? null : (
        <>
          <AppText variant="note">{isGroup ? texts.groupTouFooterDesc : texts.iu65TouFooterDesc}</AppText>
          <AppButton kind="smallLink" title={texts.tutorialTermsAndCond} onPress={openFooterTerms} />
        </>
      )}
    </>
  );
}
