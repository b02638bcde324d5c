import Download from 'lucide-react-native/icons/download';
import FileCheck from 'lucide-react-native/icons/file-check';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { IconButton } from '@/components/buttons/IconButton';
import { Card } from '@/components/cards/Card';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { useRoomFor } from '@/components/text/useRoomFor';
import { useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import type { LegalDocument } from '@/services/member/aboutMember';
import { fill } from '@/texts/fill';
import { textByKey } from '@/texts/textByKey';
import { colors } from '@/themes/colors';
import { isPdf } from './paper';
import { useRemovePaper } from './useRemovePaper';

interface PaperRowProps {
  paper: LegalDocument;
  mayDelete: boolean;
  onSave: () => void;
}

/** One document. If the app can display it, it opens on its own page, where it can also be deleted. */
export function PaperRow({ paper, mayDelete, onSave }: PaperRowProps) {
  const texts = useTexts('myAccount');
  const { documentName = '', documentFamily = '' } = paper;
  const canOpen = documentName && isPdf(paper);
  const { askToRemove, isSending, problem } = useRemovePaper(paper);
  const room = useRoomFor(130);
  return (
    <>
      <Card style={styles.row}>
        <Icon of={FileCheck} size={22} color={colors.iconPrimary} />
        <View style={styles.content}>
          <View style={room}>
            <AppText variant="bodyBold">{documentName || texts.namelessPaper}</AppText>
            <AppText variant="note">{textByKey(texts.paperKinds, documentFamily)}</AppText>
          </View>
          {canOpen ? (
            <AppButton
              kind="smallLink"
              title={texts.openPaper}
              label={`${texts.openPaper}: ${documentName}`}
              onPress={() => NavigationService.navigate('legalSettingsDetailPage', { data: paper })}
            />
          ) : mayDelete ? (
            <AppButton
              kind="smallLink"
              title={texts.deletePaper}
              label={`${texts.deletePaper}: ${documentName}`}
              busy={isSending}
              onPress={askToRemove}
            />
          ) : null}
        </View>
        <IconButton icon={Download} label={fill(texts.savePaper, { name: documentName })} onPress={onSave} />
      </Card>
      {problem ? <MessageBanner level="error">{problem}</MessageBanner> : null}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingRight: 5 },
  content: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10 },
});
