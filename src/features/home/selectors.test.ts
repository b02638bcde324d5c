/*
 * Checks that getCards gives an empty list if the answer, its data or its tasks are null.
 */
import { dashboard } from '@/member/dashboard';
import { getCards } from './selectors';

test.each([null, { data: null }, { data: { tasks: null } }])(
  'an answer without cards is none: %j',
  answer => {
    const state = { ...dashboard.initialState, carouselSuccess: answer };
    expect(getCards({ dashboard: state })).toEqual([]);
  },
);
