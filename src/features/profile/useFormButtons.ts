import { useContext } from 'react';
import type { AppButtonProps } from '@/components/buttons/AppButton';
import { ModuleContext } from '@/navigation/useModule';

type Look = Pick<AppButtonProps, 'kind' | 'goesOn'>;

const OWN = { save: { kind: 'main' }, cancel: { kind: 'outlined' } } as const;
const IN_STEPS = { save: { kind: 'outlined', goesOn: true }, cancel: { kind: 'link' } } as const;

/**
 * The style of a form's buttons. In a task with steps, they are less prominent, because the task has its own main
 * button below.
 */
export const useFormButtons = (): Record<'save' | 'cancel', Look> =>
  useContext(ModuleContext)?.step === undefined ? OWN : IN_STEPS;
