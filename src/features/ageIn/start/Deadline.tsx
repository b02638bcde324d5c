/*
 * Draws the coloured band with the texts that useDeadlineWords picks for the member, and adds the
 * sign-up button while sign-up is open. All the decisions are made in that hook, so this component
 * only leaves out what is absent.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { colors } from '@/themes/colors';
import { SignUpButton } from './SignUpButton';
import { useDeadlineWords } from './useDeadlineWords';

export function Deadline() {
  // Members with Medicare, signed-up members and those without a known birthday get no isOpen,
  // hence no button.
  const { title, whose, text, note, isOpen } = useDeadlineWords();
  const color = colors.labelTertiary;
  return (
    <View style={styles.band}>
      <AppText variant="title" color={color}>
        {title}
      </AppText>
      <AppText color={color}>
        {whose ? (
          <AppText variant="bodyBold" color={color}>
            {`${whose} `}
          </AppText>
        ) : null}
        {text}
      </AppText>
      {note ? (
        <AppText variant="small" color={color} style={styles.apart}>
          {note}
        </AppText>
      ) : null}
      {isOpen ? (
        <View style={styles.apart}>
          <SignUpButton kind="outlined" />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  band: { gap: 8, padding: 20, backgroundColor: colors.backgroundStatusPrimary },
  apart: { marginTop: 7 },
});
