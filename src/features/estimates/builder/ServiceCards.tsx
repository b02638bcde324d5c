import { StyleSheet, View } from 'react-native';
import { useEstimateEvent } from '@/care/estimate/useEstimateEvent';
import { showAlert } from '@/components/feedback/showAlert';
import { useTexts } from '@/member/texts';
import { useKeptState } from '@/navigation/useModule';
import type { CarePathService } from '@/services/member/estimateRecords';
import type { PricedEstimate } from '../priced';
import { STEP } from './events';
import { ServiceCard } from './ServiceCard';
import { useChooseProvider } from './useChooseProvider';
import type { Estimates } from './useEstimates';
import type { Say } from './useNotice';
import { usePartPrices } from './usePartPrices';

interface ServiceCardsProps {
  estimates: Estimates;
  /** The open estimate. */
  priced: PricedEstimate;
  say: Say;
  /** Shows two cards per row. */
  inColumns: boolean;
}

/** The parts of the treatment, for which the member chooses the providers in order. */
export function ServiceCards({ estimates, priced, say, inColumns }: ServiceCardsProps) {
  const texts = useTexts('setsOfServicesCompare');
  const general = useTexts('general');
  const tell = useEstimateEvent(STEP);
  const choose = useChooseProvider(estimates);
  const services = estimates.defaults?.carePathServices ?? [];
  const priceOf = usePartPrices(priced, services);
  /**
   * The providers before the member's last choice. Choosing another doctor can remove the hospital, if they don't work
   * there.
   */
  const [before, keepBefore] = useKeptState<{ estimate?: string; places: Readonly<Record<string, string>> }>(
    'chosen before',
    { places: {} },
  );
  const lostIn = ({ carePathServiceHeader, providerDetails }: CarePathService) =>
    providerDetails || before.estimate !== estimates.name
      ? undefined
      : before.places[carePathServiceHeader?.claimNumber ?? ''];
  const about = { carepathId: estimates.question.setId, estimateName: estimates.name };

  const open = async (service: CarePathService) => {
    if (!(await choose(service))) say('error', texts.notDone);
  };
  const change = (service: CarePathService) => {
    tell('CHANGE_PROVIDER', about);
    showAlert({
      title: service.carePathServiceHeader?.displayTag,
      message: texts.changeQuestion,
      buttons: [
        {
          title: general.cancel,
          cancels: true,
          onPress: () => tell('MODAL_CHANGE_PROVIDER_MODAL_CANCEL', about),
        },
        {
          title: texts.changeProvider,
          onPress: () => {
            tell('MODAL_CHANGE_PROVIDER_CHANGE', about);
            void open(service);
          },
        },
      ],
    });
  };
  const add = (service: CarePathService, position: number) => {
    tell('ADD_PROVIDER', about);
    const isNext = position === 0 || services[position - 1]?.providerDetails;
    return isNext ? open(service) : say('error', texts.inOrder);
  };
  const cards = services.map((service, position) => (
    <ServiceCard
      key={service.carePathServiceHeader?.claimNumber ?? position}
      style={inColumns && styles.half}
      service={service}
      position={position}
      part={priceOf(service, position)}
      lost={lostIn(service)}
      onChoose={() => {
        say();
        keepBefore({
          estimate: estimates.name,
          places: Object.fromEntries(
            services.flatMap(({ carePathServiceHeader, providerDetails }) =>
              providerDetails?.displayName
                ? [[carePathServiceHeader?.claimNumber, providerDetails.displayName]]
                : [],
            ),
          ),
        });
        return service.providerDetails ? change(service) : add(service, position);
      }}
    />
  ));
  return <View style={[styles.cards, inColumns && styles.columns]}>{cards}</View>;
}

const styles = StyleSheet.create({
  cards: { gap: 15 },
  columns: { flexDirection: 'row', flexWrap: 'wrap' },
  half: { flexGrow: 1, flexBasis: '40%' },
});
