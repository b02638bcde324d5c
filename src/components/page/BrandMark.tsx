/*
 * Picks the logo by language, for callers that draw it themselves and for the row with the brand's
 * name.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslated } from '@/member/useLanguage';
import { brand } from '@/themes/brand';
import { colors } from '@/themes/colors';
import { AppText } from '../text/AppText';
import { Icon } from '../text/Icon';

/** The app's logo in the language of the page. */
export const useLogo = () => useTranslated(brand.mark, brand.spanishMark);

/** The app's logo and name. */
export function BrandMark() {
  return (
    <View style={styles.row}>
      <Icon of={useLogo()} size={30} color={colors.iconPrimary} />
      <AppText variant="brand" color={colors.core3Dark} style={styles.name}>
        {brand.name}
      </AppText>
    </View>
  );
}

/**
 * Views don't shrink by default, so in a narrow place the name gives way and the logo keeps its
 * size.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexShrink: 1, alignItems: 'center', gap: 10 },
  name: { flexShrink: 1 },
});
