/*
 * Makes the Redux store available to everything below `AppRoot`.
 */
import { Provider } from 'react-redux';
import { appStore } from '@/store/appStore';
import { AppRoot } from './AppRoot';

export const Root = () => (
  <Provider store={appStore}>
    <AppRoot />
  </Provider>
);
