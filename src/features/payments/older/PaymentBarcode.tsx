import X from 'lucide-react-native/icons/x';
import { useEffect } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { IconButton } from '@/components/buttons/IconButton';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { pictureAddress } from '@/native/files/pictureAddress';
import { NavigationService } from '@/navigation/NavigationService';
import { useModule } from '@/navigation/useModule';
import { payment } from '../state';

const asAddress = (picture: string) => (picture.startsWith('data:') ? picture : pictureAddress(picture));

/** A barcode that shops can scan. Everything on the page is rotated to use the long side of the phone. */
export default function PaymentBarcode() {
  const texts = useTexts('payments');
  const language = useLanguage();
  const dispatch = useDispatch();
  const { pop } = useModule();
  const { width, height } = useWindowDimensions();
  const { paymentsbarcode, fetching, error } = useSelector(payment.read);
  useEffect(() => {
    dispatch(payment.actions.paymentBarcodeRequest());
  }, [dispatch]);
  const picture = paymentsbarcode?.GetBarCodeTransactionResponse?.barcodeByteStream;
  const missing = error ? 'failed' : paymentsbarcode ? 'empty' : 'loading';
  const { link, retailers } = paymentsbarcode?.barcodeContent?.paymentDetail ?? {};
  const linkText = link && (language === 'es' ? link.name_es : link.name_en);
  const isUpright = height > width;
  const length = Math.min(Math.max(width, height) * 0.7, 560);
  const frame = { width: length, height: length * 0.62 };
  return (
    <Screen headerless>
      <View style={styles.close}>
        <IconButton icon={X} label={texts.closeBarcode} onPress={() => pop()} />
      </View>
      <AppText variant="title">{texts.payAtAStore}</AppText>
      <PageState
        state={picture ? 'shown' : fetching ? 'loading' : missing}
        message={texts.noBarcode}
        onRetry={() => dispatch(payment.actions.paymentBarcodeRequest())}
      >
        {/* A rotated view still takes up its unrotated space, so this reserves the right one. */}
        <View style={[styles.room, isUpright ? { width: frame.height, height: length } : frame]}>
          <View style={[styles.card, frame, isUpright && styles.turned]}>
            <Image
              source={{ uri: asAddress(picture ?? '') }}
              resizeMode="contain"
              accessible
              accessibilityLabel={texts.barcode}
              style={styles.barcode}
            />
            {link ? (
              <AppButton
                kind="link"
                title={linkText ?? ''}
                onPress={() => NavigationService.open(link.routerName)}
              />
            ) : null}
            {retailers ? (
              <AppText variant="note" centered>
                {retailers.text}
              </AppText>
            ) : null}
          </View>
        </View>
      </PageState>
    </Screen>
  );
}

const styles = StyleSheet.create({
  close: { alignItems: 'flex-start', marginHorizontal: -10 },
  room: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
  card: { gap: 5, alignItems: 'center', justifyContent: 'center' },
  turned: { transform: [{ rotate: '270deg' }] },
  barcode: { width: '100%', flex: 1 },
});
