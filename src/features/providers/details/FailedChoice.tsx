/*
 * Shows a banner when choosing a physician has failed; the failure and the way to close it both
 * come from useChoosePhysician, so nothing is kept here.
 */
import { StyleSheet, View } from 'react-native';
import type { useChoosePhysician } from '@/care/physician/useChoosePhysician';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { useTexts } from '@/member/texts';
import { colors } from '@/themes/colors';
import { textColumn } from '@/themes/metrics';

/** Stays visible above the page until the member closes it, however far they have scrolled. */
export function FailedChoice({ failure }: Pick<ReturnType<typeof useChoosePhysician>, 'failure'>) {
  // The general text stands in when the failure brings no message of its own.
  const { pcpModalErrorDesc } = useTexts('careTeam');
  if (!failure) return null;
  return (
    <View style={styles.band}>
      <View style={styles.column}>
        <MessageBanner level="error" onClose={failure.close}>
          {failure.message || pcpModalErrorDesc}
        </MessageBanner>
      </View>
    </View>
  );
}

/**
 * The band spans the full width, while the column keeps the banner as narrow as the page's text.
 */
const styles = StyleSheet.create({
  band: { padding: 20, paddingBottom: 0, backgroundColor: colors.backgroundPrimary },
  column: { width: '100%', maxWidth: textColumn, alignSelf: 'center' },
});
