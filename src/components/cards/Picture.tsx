import { Image, StyleSheet } from 'react-native';
import { Images } from '@/themes/Images';

/** One of the app's own pictures, only decorative: the text says everything. `isTop`: as wide as its card. */
export function Picture({ name, isTop = false }: { name: string; isTop?: boolean }) {
  const source = Images[name];
  const style = [styles.picture, isTop && styles.top];
  return source ? <Image source={source} resizeMode="cover" aria-hidden style={style} /> : null;
}

const styles = StyleSheet.create({
  picture: {
    width: '100%',
    maxWidth: 480,
    height: 'auto',
    aspectRatio: 1.9,
    alignSelf: 'center',
    marginTop: 10,
  },
  top: { maxWidth: '100%', maxHeight: 250, marginTop: 0 },
});
