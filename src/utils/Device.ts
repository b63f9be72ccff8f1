import { Platform } from 'react-native';
import { deviceHeight, deviceWidth } from './ScreenUtil';

export const Device = {
  height: deviceHeight,
  width: deviceWidth,
  isAndroid: Platform.OS === 'android',
  isiOS: Platform.OS === 'ios',
  /** An iPhone with a home indicator. */
  isiOSX_pro: Platform.OS === 'ios' && deviceHeight > 779,
};
