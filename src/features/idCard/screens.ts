import type { Layouts } from '@/module/FeatureModule';

const loadDocument = () => import('./CardDocument');

export const layouts = {
  virtualcard: { idCard: () => import('./current/IdCard'), document: loadDocument },
  frog: {
    digitalIdCard: () => import('./older/DigitalIdCard'),
    idCard: () => import('./older/IdCard'),
    document: loadDocument,
  },
} satisfies Layouts;
