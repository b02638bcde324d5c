import { Image, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { PressableLink } from '@/components/buttons/PressableLink';
import { AppText } from '@/components/text/AppText';
import { dashboard } from '@/member/dashboard';
import { getMemberInfo } from '@/member/plan/memberInfo';
import { pictureAddress } from '@/native/files/pictureAddress';
import { NavigationService } from '@/navigation/NavigationService';
import { getRoute } from '@/services/platform';
import { colors } from '@/themes/colors';
import { isTablet, touchSize } from '@/themes/metrics';
import { useFrogWords } from './useOlderWords';

const size = isTablet ? 65 : 40;

/** The member's photo or initials, with a link to their account. Only the digital platform has photos. */
export function Avatar() {
  const isDigital = useSelector(() => getRoute() === 'digital');
  const photo = useSelector((root: object) => dashboard.read(root).profileImage);
  const isLoading = useSelector((root: object) => dashboard.read(root).profileImageFetching);
  const { firstName = '', lastName = '' } = useSelector(getMemberInfo) ?? {};
  const { myProfile } = useFrogWords();
  if (!isDigital) return null;

  const face = photo ? (
    <Image source={{ uri: pictureAddress(photo) }} style={styles.photo} />
  ) : (
    <AppText variant="smallBold" color={colors.labelSecondary} maxFontSizeMultiplier={1.2}>
      {firstName.slice(0, 1) + lastName.slice(0, 1)}
    </AppText>
  );
  return (
    <PressableLink
      aria-label={myProfile}
      onPress={() => NavigationService.navigate('myAccount')}
      style={({ pressed }) => [styles.area, pressed && styles.pressed]}
    >
      <View style={styles.circle}>{isLoading ? null : face}</View>
    </PressableLink>
  );
}

const styles = StyleSheet.create({
  area: { minWidth: touchSize, minHeight: touchSize, alignItems: 'center', justifyContent: 'center' },
  circle: {
    width: size,
    height: size,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 2,
    borderColor: colors.snow,
    borderRadius: size / 2,
    backgroundColor: colors.neutral300,
  },
  photo: { width: '100%', height: '100%' },
  pressed: { opacity: 0.5 },
});
