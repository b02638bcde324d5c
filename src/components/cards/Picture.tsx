import { Image, StyleSheet } from 'react-native';
import { Images } from '@/themes/Images';

/** One of the app's own pictures, for the eye alone: the words beside it say everything. */
export function Picture({ name }: { name: string }) {
  const source = Images[name];
  return source ? <Image source={source} resizeMode="cover" aria-hidden style={styles.picture} /> : null;
}

const styles = StyleSheet.create({
  picture: { width: '100%', maxWidth: 480, height: 'auto', aspectRatio: 1.9, alignSelf: 'center' },
});
