import { useContext } from 'react';
import type { AppButtonProps } from '@/components/buttons/AppButton';
import { ModuleContext } from '@/navigation/useModule';

type Look = Pick<AppButtonProps, 'kind' | 'goesOn'>;

const OWN = { save: { kind: 'main' }, cancel: { kind: 'outlined' } } as const;
const IN_STEPS = { save: { kind: 'outlined', goesOn: true }, cancel: { kind: 'link' } } as const;

/** How the buttons of a card's form look. Where a task in steps has its own main button below, theirs stand back. */
export const useFormButtons = (): Record<'save' | 'cancel', Look> =>
  useContext(ModuleContext)?.step === undefined ? OWN : IN_STEPS;
