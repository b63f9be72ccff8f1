import { Platform } from 'react-native';
import { deviceHeight, deviceWidth } from './ScreenUtil';

export const Device = {
  height: deviceHeight,
  width: deviceWidth,
  isAndroid: Platform.OS === 'android',
  isiOS: Platform.OS === 'ios',
  /** Whether this is an iPhone with a home indicator, judged by its height. */
  isiOSX_pro: Platform.OS === 'ios' && deviceHeight > 779,
};
