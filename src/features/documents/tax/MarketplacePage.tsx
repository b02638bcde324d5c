import { AppButton } from '@/components/buttons/AppButton';
import { openWebPage } from '@/components/outside/openWebPage';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useTrackPress } from '@/member/useTrackPress';
import { TextLink } from '../TextLink';

const EVENT = {
  capability: 'My Account',
  subCapability: 'Tax_Documents',
  subSubCapability: 'Go_to_the_Marketplace',
};

/** For members who bought their plan on the marketplace, which also provides the form. */
export function MarketplacePage() {
  const texts = useTexts('taxStatements');
  const trackPress = useTrackPress();
  const leave = () => {
    trackPress(EVENT, texts.iu65pageButtonLabel, { link_type: 'medc button' });
    openWebPage(texts.iu65pageButtonLabelLink);
  };
  return (
    <>
      <AppText variant="title">{texts.iu65pageTitle}</AppText>
      <AppText>{texts.iu65pageSubTitle}</AppText>
      <AppText>{texts.iu65pageDescriptionOne}</AppText>
      <TextLink
        title={texts.iu65pageDescriptionPartTwo}
        onPress={() => openWebPage(texts.iu65pageDescriptionPartTwoLink)}
      />
      <AppText>{`${texts.iu65pageNote} ${texts.iu65pageNotePartTwo}`}</AppText>
      <TextLink
        title={texts.iu65pageNotePartThree}
        onPress={() => openWebPage(texts.iu65pageNotePartThreeLink)}
      />
      <AppButton title={texts.iu65pageButtonLabel} onPress={leave} />
    </>
  );
}
