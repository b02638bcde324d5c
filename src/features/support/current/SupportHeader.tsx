import { View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';

export function SupportHeader() {
  const texts = useTexts('support');
  return (
    <View>
      <AppText variant="title">{texts.title}</AppText>
      <AppText>{texts.titleDescription}</AppText>
    </View>
  );
}
