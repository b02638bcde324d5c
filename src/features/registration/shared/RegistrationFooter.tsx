import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { fill } from '@/texts/fill';
import { brand } from '@/themes/brand';

/** Says whose app this is, because people enter personal data here. */
export function RegistrationFooter() {
  const texts = useTexts('general');
  const values = { brand: brand.name };
  return (
    <View accessible style={styles.footer}>
      <AppText variant="note" centered>
        © {new Date().getFullYear()} {fill(texts.calvVaskaLegal1, values)}
      </AppText>
      <AppText variant="note" centered>
        {fill(texts.calvVaskaLegal2, values)}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({ footer: { marginTop: 'auto', paddingTop: 20 } });
