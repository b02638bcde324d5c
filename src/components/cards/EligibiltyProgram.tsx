import MapPinned from 'lucide-react-native/icons/map-pinned';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ContentNode } from '@/services/member/content';
import { ActionCard } from './ActionCard';
import { Picture } from './Picture';

interface EligibiltyProgramProps extends Pick<ComponentProps<typeof ActionCard>, 'fillsRow'> {
  /** The parts of the card, as the plan's editors wrote them. */
  data: readonly ContentNode[];
  goToMedicarePage: (link: string) => void;
  /** A picture above the text. */
  imageName?: string;
  /** Records that the member goes to the planning center. */
  postAgeInMedc: () => void;
}

const wordsOf = ({ text, child = [] }: ContentNode): string => text ?? child.map(wordsOf).join('');

/** Introduces the planning center to members who will soon get Medicare. */
export function EligibiltyProgram(props: EligibiltyProgramProps) {
  const { data, goToMedicarePage, postAgeInMedc, imageName, fillsRow } = props;
  const piecesOf = (role: string) => data.filter(({ attr }) => attr?.class === role);
  const visit = ({ attr }: ContentNode) => {
    postAgeInMedc();
    goToMedicarePage(attr?.href ?? '');
  };
  return (
    <View style={fillsRow && styles.filling}>
      {imageName ? <Picture isTop name={imageName} /> : null}
      <ActionCard
        fillsRow={fillsRow}
        icon={MapPinned}
        title={piecesOf('header').map(wordsOf).join(' ')}
        text={piecesOf('text').map(wordsOf).join('\n')}
        links={piecesOf('link').map(link => ({ title: wordsOf(link), onPress: () => visit(link) }))}
      />
    </View>
  );
}

const styles = StyleSheet.create({ filling: { flexGrow: 1 } });
