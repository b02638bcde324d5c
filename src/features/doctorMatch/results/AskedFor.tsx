/*
 * Sums up the member's wishes in one line above the results, with a link back to the questions. A
 * member who wants a specialist but named no field also gets a banner for choosing one; both links
 * call the same onEdit.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { SPECIALISTS } from '@/care/kinds/codes';
import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useWishes } from '../quiz/useWishes';
import { EVERY_FIELD, pdm } from '../state';

/** Lists the member's wishes, with a link to change them. */
export function AskedFor({ onEdit }: { onEdit: () => void }) {
  const texts = useTexts('doctorMatch');
  const { saveCategoryCode, saveSubCategoryCode } = useSelector(pdm.read);
  const isAnySpecialist = saveCategoryCode === SPECIALISTS && saveSubCategoryCode === EVERY_FIELD;
  // Drops the open wishes, which useWishes keeps as empty entries; otherwise join would leave
  // separators with nothing between them.
  const wishes = useWishes().texts.filter(Boolean);
  return (
    <>
      <View>
        <AppText variant="lead">{`${texts.youAskedFor} ${wishes.join(' · ')}`}</AppText>
        <AppButton kind="smallLink" startsLeft title={texts.editPreferences} onPress={onEdit} />
      </View>
      {isAnySpecialist ? (
        <MessageBanner link={{ title: texts.chooseField, onPress: onEdit }}>{texts.anyField}</MessageBanner>
      ) : null}
    </>
  );
}
