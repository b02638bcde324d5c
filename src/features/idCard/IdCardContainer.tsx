import { useState } from 'react';
import { useStore } from 'react-redux';
import { FeatureModule, type Layouts } from '@/module/FeatureModule';
import { getIdCardLayout } from './selectors';
import { useRoomToTurn } from './useRoomToTurn';

const loadDocument = () => import('./CardDocument');

const layouts: Layouts = {
  virtualcard: { idCard: () => import('./current/IdCard'), document: loadDocument },
  frog: {
    digitalIdCard: () => import('./older/DigitalIdCard'),
    idCard: () => import('./older/IdCard'),
    document: loadDocument,
  },
};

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
