import { STANDARD_FAILURE_TEXT } from '@/slices/answers';
import type { Call } from '@/slices/call';

type Form = Readonly<Record<string, unknown>>;

interface EmptyFields {
  message: string;
  /** The names of the fields, in the form's order. */
  response: string[];
}

/** Whether the member may leave a form as it is. This asks no back end. */
export const formCalls = {
  actionNavigateBack: {
    request: 'actionNavigateToBackRequest',
    success: 'actionNavigateToBackSuccess',
    failure: 'actionNavigateToBackFailure',
    keys: ['dataFetching', 'dataSuccess', 'dataError'],
    types: {} as { payload: Form; result: true; failure: EmptyFields },
  },
} as const satisfies Record<string, Call>;

/** The fields that the member has left empty; undefined if the form is complete. */
export function emptyFieldsIn(form: Form): EmptyFields | undefined {
  const empty = Object.keys(form).filter(name => [undefined, null, ''].includes(form[name] as null));
  return empty.length ? { message: STANDARD_FAILURE_TEXT, response: empty } : undefined;
}
