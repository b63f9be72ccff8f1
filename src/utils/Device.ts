import { Platform } from 'react-native';
import { deviceHeight, deviceWidth, scaleSize } from './ScreenUtil';

export const Device = {
  height: deviceHeight,
  width: deviceWidth,
  isAndroid: Platform.OS === 'android',
  isiOS: Platform.OS === 'ios',
  /** An iPhone with a home indicator. */
  isiOSX_pro: Platform.OS === 'ios' && deviceHeight > 779,
};

/** The room that the home indicator of an iPhone takes at the lower edge. */
export const homeBarHeight = Device.isiOSX_pro ? scaleSize(68) : 0;
