import { statusBarHeight } from '@/component/zvComponent/StatusBarSpacer';
import { Device } from '@/utils/Device';
import { scaleSize } from '@/utils/ScreenUtil';

/** The height of the header that covers the page's top once it is scrolled. */
export const headerHeight = statusBarHeight + scaleSize(Device.isiOSX_pro ? 84 : 100);
/** The search bar's distance from the top, the same before and after scrolling. */
export const searchBarTop = statusBarHeight + scaleSize(Device.isiOSX_pro ? 0 : 16);
