/*
 * Shows the member's photo, or their initials, and lets them take, choose or delete a photo.
 * Uploading and deleting both go through useChange, which gets the request, the action that asks
 * for the photo again, and a test on the store that tells when the new state has arrived. The
 * photo lives in the dashboard's state, while the requests to change it belong to the account. A
 * note about adding a photo is shown until the member closes it, which is remembered on the
 * device.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { AppButton } from '@/components/buttons/AppButton';
import { MessageBanner } from '@/components/feedback/MessageBanner';
import { showAlert } from '@/components/feedback/showAlert';
import { type PickedFile, useFilePicker } from '@/components/files/useFilePicker';
import { SendingShare } from '@/components/form/SendingBar';
import { useChange } from '@/components/form/useChange';
import { Initials } from '@/components/text/Initials';
import { myAccount } from '@/member/account';
import { dashboard } from '@/member/dashboard';
import { getMemberInfo, mayOnlyLook } from '@/member/plan/memberInfo';
import { useTexts } from '@/member/texts';
import { fileToSend } from '@/native/files/fileToSend';
import { pictureAddress } from '@/native/files/pictureAddress';
import { readItem, storeItem } from '@/native/storage/userDefaults';
import { countAccountEvent } from './useDetailPage';

/**
 * Shared by the photo and the initials, so the row doesn't move when one replaces the other. Half
 * of it, 48, as the radius makes the photo a circle.
 */
const SIZE = 96;
const CLOSED = 'addOrEditPhotoFlag';
const { actions } = myAccount;

/** Points out once per device that members can add a photo. */
function useTutorial() {
  // Starts hidden, so members who closed the note before don't see it flash while the storage is
  // being read. If reading fails, it stays hidden.
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    readItem(CLOSED)
      .then(closed => setShown(!closed))
      .catch(() => {});
  }, []);
  // Hides the note at once without waiting for the storage. If storing fails, the note is merely
  // shown again the next time this component mounts.
  const close = () => {
    countAccountEvent('profile photo', 'user closed tutorial');
    setShown(false);
    storeItem('true', CLOSED).catch(() => {});
  };
  return { isShown, close };
}

/** The member's photo, with buttons to change or remove it. */
export function ProfilePhoto() {
  const store = useStore<object>();
  const texts = useTexts('myAccount');
  const { cancel } = useTexts('general');
  const { profileImage, profileImageFetching, partyId } = useSelector(dashboard.read);
  const member = useSelector(getMemberInfo) ?? {};
  const { change, isSending, progress, problem } = useChange();
  const tutorial = useTutorial();
  const picker = useFilePicker();
  const mayChange = !useSelector(mayOnlyLook);

  // Null is the state in which the photo is still to be requested, so a photo that is already
  // there, or on its way, isn't requested again. As an effect event, this reads the current values
  // while the effect below still runs just once per mount.
  const load = useEffectEvent(() => {
    if (profileImage === null && !profileImageFetching)
      store.dispatch(dashboard.actions.profileImageRequest());
  });
  useEffect(() => load(), []);

  const look = dashboard.actions.profileImageRequest();
  const photoIn = (root: object) => dashboard.read(root).profileImage;
  // Takes a way to pick a file and returns the handler for a button, so the camera and the gallery
  // share all the steps after picking. If no file comes back, nothing is sent.
  const upload = (pick: () => Promise<PickedFile | undefined>) => async () => {
    const file = await pick();
    if (!file) return;
    const profile = await fileToSend(file);
    await change({
      request: actions.uploadPhotoRequest({ profile, partyId: partyId ?? undefined }),
      look,
      // When a photo is replaced, the old one is still in the store at first, so having a photo
      // isn't enough. If the photo was "A" when the upload was offered, "A" or nothing means not
      // done yet, and "B" means done.
      isDone: root => Boolean(photoIn(root)) && photoIn(root) !== profileImage,
    });
  };
  // Deleting is the opposite case: it is done as soon as the store holds no photo, whether that is
  // null or blank.
  const remove = () =>
    change({ request: actions.deletePhotoRequest(), look, isDone: root => !photoIn(root) });
  const choose = () => {
    countAccountEvent('profile photo', 'user successfully uploaded profile photo');
    showAlert({
      title: texts.chooseImage,
      message: texts.chooseImageDesc,
      buttons: [
        { title: texts.takePhoto, onPress: upload(picker.openCamera) },
        { title: texts.choosePhoto, onPress: upload(picker.openGallery) },
        ...(profileImage ? [{ title: texts.deletePhoto, onPress: () => void remove() }] : []),
        { title: cancel, cancels: true },
      ],
    });
  };
  // The note needs a photo that is exactly blank, not null. Null means that the photo hasn't been
  // loaded, and then it would be too early to suggest adding one. Members who may only look see
  // neither the note nor the button.
  return (
    <>
      <View style={styles.row}>
        {profileImage ? (
          <Image
            source={{ uri: pictureAddress(profileImage) }}
            style={styles.photo}
            accessible
            accessibilityLabel={texts.photoTitle}
          />
        ) : (
          <Initials of={member} size={SIZE} />
        )}
        {mayChange ? (
          <AppButton kind="smallLink" title={texts.chooseImage} busy={isSending} onPress={choose} />
        ) : null}
      </View>
      <SendingShare progress={progress} />
      {problem ? <MessageBanner level="error">{problem}</MessageBanner> : null}
      {mayChange && tutorial.isShown && profileImage === '' ? (
        <MessageBanner onClose={tutorial.close}>{texts.photoTutorial}</MessageBanner>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 15 },
  photo: { width: SIZE, height: SIZE, borderRadius: SIZE / 2 },
});
