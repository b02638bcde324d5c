import { FeatureHost, type LinkedLayout } from '@/module/FeatureHost';
import type { CardParams } from './CardScreen';
import { layouts } from './screens';
import { getIdCardLayout } from './selectors';
import { useRoomToTurn } from './useRoomToTurn';

export default function IdCardContainer({ layout, screen, ...params }: LinkedLayout & CardParams) {
  useRoomToTurn();
  return (
    <FeatureHost
      name="IdCard"
      layouts={layouts}
      link={{ layout, screen }}
      layoutOf={getIdCardLayout}
      params={params}
    />
  );
}
