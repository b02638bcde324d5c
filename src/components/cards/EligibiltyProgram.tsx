import MapPinned from 'lucide-react-native/icons/map-pinned';
import type { ComponentProps } from 'react';
import type { ContentNode } from '@/services/member/content';
import { ActionCard } from './ActionCard';

interface EligibiltyProgramProps extends Pick<ComponentProps<typeof ActionCard>, 'fillsRow'> {
  /** The pieces of the card as the plan's editors wrote them. */
  data: readonly ContentNode[];
  goToMedicarePage: (link: string) => void;
  /** Records that the member goes to the planning center. */
  postAgeInMedc: () => void;
}

const wordsOf = ({ text, child = [] }: ContentNode): string => text ?? child.map(wordsOf).join('');

/** Introduces the planning center to members who will soon have Medicare. */
export function EligibiltyProgram(props: EligibiltyProgramProps) {
  const { data, goToMedicarePage, postAgeInMedc, fillsRow } = props;
  const piecesOf = (role: string) => data.filter(({ attr }) => attr?.class === role);
  const visit = ({ attr }: ContentNode) => {
    postAgeInMedc();
    goToMedicarePage(attr?.href ?? '');
  };
  return (
    <ActionCard
      fillsRow={fillsRow}
      icon={MapPinned}
      title={piecesOf('header').map(wordsOf).join(' ')}
      text={piecesOf('text').map(wordsOf).join('\n')}
      links={piecesOf('link').map(link => ({ title: wordsOf(link), onPress: () => visit(link) }))}
    />
  );
}
