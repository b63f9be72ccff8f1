/*
 * Counts how often a component renders that reads two login fields through `useSliceSelector`.
 */
import { renderHook } from '@testing-library/react-native';
import { act } from 'react';
import { appStore, useSliceSelector } from './appStore';

test('a component that shows a part of a slice re-renders only when that part changes', async () => {
  let drawn = 0;
  const { result } = await renderHook(() => {
    drawn += 1;
    return useSliceSelector('login', ({ account, showPwd }) => ({ account, showPwd }));
  });
  const dispatch = (action: Parameters<typeof appStore.dispatch>[0]) =>
    act(async () => {
      appStore.dispatch(action);
    });
  // The slice changes but the two selected fields don't, so the selector's new object is dropped
  // for the one already held, and the count stays at 1.
  await dispatch({ type: 'UPDATE_LOGIN_PWD', password: 'typed' });
  expect(drawn).toBe(1);
  await dispatch({ type: 'UPDATE_LOGIN_ACCOUNT', account: 'agent' });
  expect([drawn, result.current.account]).toEqual([2, 'agent']);
});
