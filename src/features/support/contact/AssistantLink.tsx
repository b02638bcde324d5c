import Bot from 'lucide-react-native/icons/bot';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { InAppLink } from './InAppLink';

export function AssistantLink() {
  const texts = useTexts('support');
  return (
    <InAppLink
      icon={Bot}
      title={texts.assistantTitle}
      note={texts.assistantNote}
      onPress={() => NavigationService.navigate('chatView')}
    />
  );
}
