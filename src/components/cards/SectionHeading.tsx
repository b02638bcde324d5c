import { StyleSheet, View } from 'react-native';
import { AppButton, type AppButtonProps } from '../buttons/AppButton';
import { AppText } from '../text/AppText';

interface SectionHeadingProps {
  title: string;
  /** At the end of the line, such as "See all". */
  link?: Pick<AppButtonProps, 'title' | 'onPress' | 'label'>;
}

/** The heading of a section, with a link to more at the end of the line. */
export function SectionHeading({ title, link }: SectionHeadingProps) {
  return (
    <View style={styles.row}>
      <AppText variant="heading" style={styles.title}>
        {title}
      </AppText>
      {link ? <AppButton kind="smallLink" {...link} style={styles.link} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    columnGap: 15,
    minHeight: 44,
    marginBottom: -5,
  },
  // Gives two lines as much space around them as one.
  title: { flexGrow: 1, flexShrink: 1, paddingVertical: 9 },
  link: { alignItems: 'flex-end' },
});
