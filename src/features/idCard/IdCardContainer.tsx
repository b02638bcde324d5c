import { useState } from 'react';
import { useStore } from 'react-redux';
import { FeatureModule } from '@/module/FeatureModule';
import { layouts } from './screens';
import { getIdCardLayout } from './selectors';
import { useRoomToTurn } from './useRoomToTurn';

interface IdCardParams {
  /** A link may ask for another generation than the member's own, and only then for one of its screens. */
  layout?: string;
  screen?: string;
}

export default function IdCardContainer({ layout, screen }: IdCardParams) {
  const { getState } = useStore<object>();
  const [opened] = useState(() =>
    layout && layout in layouts ? { layout, screen } : { layout: getIdCardLayout(getState()) },
  );
  useRoomToTurn();
  return <FeatureModule name="IdCard" layouts={layouts} {...opened} />;
}
