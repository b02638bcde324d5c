import HeartHandshake from 'lucide-react-native/icons/heart-handshake';
import { useDispatch, useSelector } from 'react-redux';
import { ActionCard } from '@/components/cards/ActionCard';
import { useCall } from '@/components/outside/useCall';
import { dashboard } from '@/member/dashboard';
import { useTexts } from '@/member/texts';
import { useLanguage } from '@/member/useLanguage';
import { useModule } from '@/navigation/useModule';
import { behavioralHealthEvent } from '../behavioralHealthEvent';
import { getBehavioralHealth } from '../partContents';
import type { layouts } from '../screens';
import { useHomeEvents } from '../useHomeEvents';

const { getBehavioralHealthSuccess, postBehavioralHealthRequest } = dashboard.actions;

/** An offer of mental health support. */
export function BehavioralHealth() {
  const dispatch = useDispatch();
  const { behavioralHealthCta2: later } = useTexts('dashboard');
  const call = useCall();
  const language = useLanguage();
  const offer = useSelector(getBehavioralHealth);
  const { navigate } = useModule<typeof layouts.navredesign>();
  const { tell, countLink } = useHomeEvents();
  if (!offer) return null;

  const { careContentId, phoneNumber, responseURL } = offer;
  const words = language === 'es' ? 'spanish' : 'english';
  const offerText = offer[`cta_${words}`] ?? '';
  const record = (text: string, choice: Parameters<typeof behavioralHealthEvent>[1]) => {
    const event = behavioralHealthEvent(careContentId, choice);
    tell(event);
    countLink(event, text);
  };
  const accept = () => {
    record(offerText, phoneNumber ? 'call' : 'visit');
    if (phoneNumber) call(phoneNumber);
    else if (responseURL) navigate('Disclaimer', { link: responseURL });
  };
  const postpone = () => {
    record(later, 'later');
    dispatch(postBehavioralHealthRequest({ careContentId, remindLater: true }));
    dispatch(getBehavioralHealthSuccess({ personalizedContent: [] }));
  };
  return (
    <ActionCard
      fillsRow
      icon={HeartHandshake}
      title={offer[`title_${words}`]}
      text={offer[`text_${words}`]}
      links={[
        ...(offerText ? [{ title: offerText, onPress: accept }] : []),
        { title: later, onPress: postpone },
      ]}
    />
  );
}
