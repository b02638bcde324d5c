import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/components/buttons/AppButton';
import { InfoTip } from '@/components/feedback/InfoTip';
import { AppText } from '@/components/text/AppText';
import { NamedIcon } from '@/components/text/NamedIcon';
import { useLanguage } from '@/member/useLanguage';
import { NavigationService } from '@/navigation/NavigationService';
import type { PaymentDetailRow } from '@/services/member/payments';
import { colors } from '@/themes/colors';

/** A line by the plan's editors, with an icon before it, and an explanation or link after it. */
export function DetailRow({ row }: { row: PaymentDetailRow }) {
  const language = useLanguage();
  const { icon, boldText, popover, popoverText, link, separator } = row;
  const text = row[`descrption_${language}`] ?? '';
  const linkText = link?.[`name_${language}`];
  return (
    <View style={[styles.row, separator && styles.line]}>
      {icon ? <NamedIcon name={icon} size={20} /> : null}
      <View style={styles.text}>
        <AppText>
          {`${text} `}
          {boldText ? <AppText variant="bodyBold">{boldText}</AppText> : null}
        </AppText>
        {link ? (
          <AppButton
            kind="smallLink"
            title={linkText ?? ''}
            onPress={() => NavigationService.navigate('MyView', { responseURL: link.url ?? null })}
            style={styles.link}
          />
        ) : null}
      </View>
      {popover === true ? (
        <InfoTip title={[text, boldText].filter(Boolean).join(' ')}>
          <AppText>{popoverText}</AppText>
        </InfoTip>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, alignItems: 'center', paddingVertical: 12 },
  text: { flex: 1 },
  link: { alignSelf: 'flex-start' },
  line: { borderBottomWidth: 1, borderBottomColor: colors.labelPrimary },
});
