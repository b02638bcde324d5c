import { useSelector } from 'react-redux';
import { getCardsState, hasDoneCards } from '../partContents';
import { CareCards } from '../sections/CareCards';
import { MoreCards } from '../sections/MoreCards';

/** The care plan, with the same cards as the homes of this generation. */
export function HealthPane() {
  const hasCards = useSelector((root: object) => Boolean(getCardsState(root)));
  const isDoneWithSome = useSelector(hasDoneCards);
  return (
    <>
      {hasCards ? <CareCards home="overlay" /> : null}
      {isDoneWithSome ? <MoreCards /> : null}
    </>
  );
}
