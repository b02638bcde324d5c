import { View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useWishes } from '../quiz/useWishes';

/** What the list goes by, and the way to change it. */
export function AskedFor({ onEdit }: { onEdit: () => void }) {
  const texts = useTexts('doctorMatch');
  const wishes = useWishes().texts.filter(Boolean);
  return (
    <View>
      <AppText variant="lead">{`${texts.youAskedFor} ${wishes.join(' · ')}`}</AppText>
      <AppButton kind="smallLink" startsLeft title={texts.editPreferences} onPress={onEdit} />
    </View>
  );
}
