import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppText } from '@/components/text/AppText';
import { getLanguageContent, useTexts } from '@/member/texts';
import { NavigationService } from '@/navigation/NavigationService';
import { getRoute } from '@/services/platform';
import { colors } from '@/themes/colors';
import { textColumn } from '@/themes/metrics';

const hasNews = (root: object) =>
  getRoute() === 'digital' && getLanguageContent(root).dashboard.orvBannerFlag === 'Y';

/** A one-sentence announcement by the plan, below the header. */
export function PlanNews() {
  const isShown = useSelector(hasNews);
  const texts = useTexts('dashboard');
  if (!isShown) return null;
  return (
    <View role="status" style={styles.band}>
      <View style={styles.dot} />
      <AppText variant="small" color={colors.snow} style={styles.text}>
        {texts.orvBannerText} <WhiteLink text={texts.orvBannerSubTextOne} address={texts.orvBannerLink} />{' '}
        {texts.orvBannerSubTextTwo}{' '}
        <WhiteLink text={texts.orvBannerSubTextThree} address={texts.orvBannerLinkTwo} />{' '}
        {texts.orvBannerSubTextFour}
      </AppText>
    </View>
  );
}

function WhiteLink({ text, address }: { text: string; address: string }) {
  if (!text) return null;
  const open = () => NavigationService.navigate('WebViewPage', { responseURL: address });
  return (
    <AppText variant="small" color={colors.snow} onPress={open}>
      {text}
    </AppText>
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 12,
    paddingHorizontal: 20,
    paddingVertical: 15,
    backgroundColor: '#00356E',
  },
  dot: {
    width: 10,
    height: 10,
    marginTop: 5,
    borderRadius: 5,
    backgroundColor: colors.systemNegativeStandard,
  },
  text: { flexShrink: 1, maxWidth: textColumn },
});
