/*
 * Lets the member choose between two ways to an estimate, each drawn as a card with its own
 * button. The way for one service goes straight to the category page; the one for several first
 * makes a session id, which its later requests carry. The texts decide which cards appear: a flag
 * has to be exactly 'True', so 'true' or a missing text hides its card. The examples are shown in
 * any case.
 */
import HandCoins from 'lucide-react-native/icons/hand-coins';
import Layers from 'lucide-react-native/icons/layers';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { myCareTeam } from '@/care/state';
import { useFindCareEvent } from '@/care/useFindCareEvent';
import { AppButton } from '@/components/buttons/AppButton';
import { Card } from '@/components/cards/Card';
import { AppText } from '@/components/text/AppText';
import { Icon } from '@/components/text/Icon';
import { useTexts } from '@/member/texts';
import type { CareScreens } from '@/navigation/screenTables';
import { useModule } from '@/navigation/useModule';
import { newSessionId } from '@/services/transaction';
import { colors } from '@/themes/colors';
import type { Drawing } from '@/themes/drawings';
import { EstimatePage } from '../EstimatePage';
import { useOpening } from '../useOpening';
import { Examples } from './Examples';

const STEP = 'SOS_STEP2_TRIAGE';

interface WayProps {
  icon: Drawing;
  title: string;
  text: string;
  onStart: () => void;
}

/**
 * One card with a way to start. Both cards have the same words on their buttons, so the label adds
 * the card's title after a colon to tell them apart.
 */
function Way({ icon, title, text, onStart }: WayProps) {
  const { btnGetStarted } = useTexts('providerSearch');
  return (
    <Card style={styles.way}>
      <View style={styles.head}>
        <Icon of={icon} size={26} color={colors.iconPrimary} />
        <AppText variant="bodyBold" style={styles.title}>
          {title}
        </AppText>
      </View>
      <AppText variant="note">{text}</AppText>
      <AppButton
        kind="outlined"
        title={btnGetStarted}
        label={`${btnGetStarted}: ${title}`}
        onPress={onStart}
      />
    </Card>
  );
}

/** Chooses between a single service and a treatment with several. */
export default function CostEstimateServiceSelect() {
  const texts = useTexts('providerSearch');
  const dispatch = useDispatch();
  const tell = useFindCareEvent();
  const { navigate, pop } = useModule<CareScreens>();
  useOpening('SOSStep2 | Services');

  const startOne = () => {
    tell(STEP, 'SINGLE_GET_STARTED');
    navigate('costEstimateCategory');
  };
  const startSeveral = () => {
    tell(STEP, 'SOS_GET_STARTED');
    // Every start makes a new id, also when the member comes back and chooses this way again.
    const sessionId = newSessionId();
    // The same id goes to the store and, as a parameter, to the next page. Both have to name one
    // session: the next page asks with its parameter, whereas the page of treatments reads its id
    // from the store.
    dispatch(myCareTeam.actions.sessionIdCapture(sessionId));
    navigate('CostEstimateServiceCategory', { sessionId });
  };
  const goBack = () => {
    // Logged before the pop, while this page is still the current one.
    tell(STEP, 'BACK_ARROW');
    pop();
  };
  return (
    <EstimatePage step={2} title={texts.headStep2} onBack={goBack}>
      {texts.isSingleService === 'True' ? (
        <Way icon={HandCoins} title={texts.ssHeadStep2} text={texts.ssDescStep2} onStart={startOne} />
      ) : null}
      {texts.isSetsOfService === 'True' ? (
        <Way icon={Layers} title={texts.gsHeadStep2} text={texts.gsDescStep2} onStart={startSeveral} />
      ) : null}
      <Examples
        question={texts.egTextStep2}
        examples={texts.examplesStep2}
        onOpen={() => tell(STEP, 'VIEW_EXAMPLES_MODAL')}
      />
    </EstimatePage>
  );
}

const styles = StyleSheet.create({
  way: { gap: 10 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
});
