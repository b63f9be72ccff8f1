/*
 * Holds the shared colours, font sizes, radii and separator styles. Sizes are given in design
 * units and converted once, when the module loads, so they don't follow a window that is resized
 * later. `PublicStyles` reads the constants above it while it is being created, so they must stay
 * declared before it.
 */
import { PixelRatio, StyleSheet } from 'react-native';
import { Device } from './Device';
import { deviceWidth, pixelRatio, scaleSize, setSpText } from './ScreenUtil';

/**
 * The same value is written out again in `TEXT_COLOR`, `LINE_COLOR` and `BACKGROUND_COLOR`, so a
 * new theme colour must be changed there too.
 */
export const THEME_COLOR = '#FF6010';
export const FONT_WEIGHT = Device.isAndroid ? 'bold' : '600';

export const WATER_STYLE = {
  foreground: true,
  watermark: '这是水印',
  itemWidth: scaleSize(200),
  itemHeight: scaleSize(240),
  rotateZ: -35,
  watermarkTextStyle: { fontSize: setSpText(32), color: 'rgba(0,0,0,0.04)' },
};

/**
 * The number in the first names is the opacity of black in percent, so these texts take on some of
 * the background, except at 100. Several names share one value, such as `TEXT_PRICE_COLOR` and
 * `TEXT_RED_VI_COLOR`.
 */
export const TEXT_COLOR = {
  TEXT_100_I_COLOR: 'rgba(0,0,0,1)',
  TEXT_85_I_COLOR: 'rgba(0,0,0,0.85)',
  TEXT_75_II_COLOR: 'rgba(0,0,0,0.75)',
  TEXT_65_II_COLOR: 'rgba(0,0,0,0.65)',
  TEXT_55_III_COLOR: 'rgba(0,0,0,0.55)',
  TEXT_45_IV_COLOR: 'rgba(0,0,0,0.45)',
  TEXT_35_IV_COLOR: 'rgba(0,0,0,0.35)',
  TEXT_25_V_COLOR: 'rgba(0,0,0,0.25)',
  TEXT_RED_VI_COLOR: '#FF3B30',
  TEXT_RED_VII_COLOR: '#FF3B30',
  TEXT_RED_VIII_COLOR: '#E64340',
  TEXT_RED_W_COLOR: '#FF6010',
  TEXT_BLUE_VII_COLOR: '#337DE0',
  TEXT_BLUE_VIII_COLOR: '#337DE0',
  TEXT_GRAY_VII_COLOR: '#888888',
  TEXT_WHITE_VII_COLOR: '#FFFFFF',
  TEXT_PRICE_COLOR: '#FF3B30',
  TEXT_ORANGE_COLOR: '#FF6010',
  TEXT_BLUE_VV_COLOR: '#337DE0',
  TEXT_VVI_COLOR: '#333333',
  TEXT_VVII_COLOR: '#3CB298',
  TEXT_VVIII_COLOR: '#999999',
  TEXT_IX_COLOR: '#EEEEEE',
  TEXT_X_COLOR: '#CCCCCC',
  TEXT_VVV_COLOR: '#666666',
  TEXT_BLUE_NODATE_COLOR: 'rgba(155,195,252,1)',
  TEXT_BLUE_CARD_COLOR: '#425987',
  TEXT_GREY_CARD_COLOR: '#F5F5F5',
} as const;

/**
 * The names count half the design units. Results are rounded to half points: at scale 1,
 * `setSpText(28)` is round(28.5) / 2 = 14.5.
 */
export const TEXT_FONTSIZE = {
  TEXT_42_SIZE: setSpText(84),
  TEXT_36_SIZE: setSpText(72),
  TEXT_32_SIZE: setSpText(64),
  TEXT_28_SIZE: setSpText(56),
  TEXT_24_SIZE: setSpText(48),
  TEXT_22_SIZE: setSpText(44),
  TEXT_20_SIZE: setSpText(40),
  TEXT_18_SIZE: setSpText(36),
  TEXT_17_SIZE: setSpText(34),
  TEXT_16_SIZE: setSpText(32),
  TEXT_15_SIZE: setSpText(30),
  TEXT_14_SIZE: setSpText(28),
  TEXT_13_SIZE: setSpText(26),
  TEXT_12_SIZE: setSpText(24),
  TEXT_11_SIZE: setSpText(22),
  TEXT_10_SIZE: setSpText(20),
  TEXT_PRICE_18_SIZE: setSpText(36),
} as const;

export const LINE_COLOR = {
  LINE_GRAY_I_COLOR: '#d8d8d8',
  LINE_E5EDF9: '#E5EDF9',
  LINE_DDDDDD: '#DDDDDD',
  LINE_EEEEEE: '#EEEEEE',
  LINE_425987: '#425987',
  LINE_337DE0: '#337DE0',
  LINE_FFF: '#FFFFFF',
  LINE_FF6010: '#FF6010',
  LINE_3CB298: '#3CB298',
} as const;

/**
 * The argument decides the radius, not the name: `RADIOS_10_SIZE` takes 6 units and is no larger
 * than `RADIOS_8_SIZE`.
 */
export const VIEW_RADIOS = {
  RADIOS_10_SIZE: scaleSize(6),
  RADIOS_8_SIZE: scaleSize(8),
  RADIOS_16_SIZE: scaleSize(16),
} as const;

/**
 * `BACKGROUND_GRAY_COLOR` is the only translucent one; what lies beneath it shows through.
 */
export const BACKGROUND_COLOR = {
  BACKGROUND_WHITE_COLOR: '#FFFFFF',
  BACKGROUND_I_COLOR: '#EFF3F7',
  BACKGROUND_II_COLOR: '#F7F7FA',
  BACKGROUND_III_COLOR: '#D8D8D8',
  BACKGROUND_IV_COLOR: '#F0F0F0',
  BACKGROUND_V_COLOR: '#F8F8F8',
  BACKGROUND_VI_COLOR: '#F5F5F5',
  BACKGROUND_VII_COLOR: '#CCCCCC',
  BACKGROUND_VIII_COLOR: '#FAFAFA',
  BACKGROUND_BLUE_COLOR: '#337DE0',
  BACKGROUND_BLUE_I_COLOR: '#E5EDF9',
  BACKGROUND_GRAY_COLOR: 'rgba(0,0,0,0.25)',
  BACKGROUND_GRAY_I_COLOR: '#000000',
  BACKGROUND_GRAY_II_COLOR: '#EEEEEE',
  BACKGROUND_GRAY_III_COLOR: '#DDDDDD',
  BACKGROUND_NEW_COLOR: '#F5F5F5',
  BACKGROUND_NEW_ONE_COLOR: '#FFECEB',
  BACKGROUND_RED_V_COLOR: '#F54D10',
  BACKGROUND_ORANGE_V_COLOR: '#FF6010',
  BACKGROUND_E4F1FF: '#E4F1FF',
  BACKGROUND_FF3B30: '#FF3B30',
  BACKGROUND_D5FEF0: '#D5FEF0',
  BACKGROUND_FFECE3: '#FFECE3',
  BACKGROUND_E64340: '#E64340',
  BACKGROUND_FFF9ED: '#FFF9ED',
  BACKGROUND_3CB298: '#3CB298',
  BACKGROUND_1AAD19: '#1AAD19',
} as const;

const SEPARATOR = '#D4D4D4';
/**
 * Above a density of 2 this is one physical pixel at scale 1, since round(0.5) is 1; at a scale
 * below 1 it rounds to 0.
 */
const separatorMargin = PixelRatio.get() > 2 ? pixelRatio(0.5) : 0;

/**
 * Separators are whole physical pixels, so they stay sharp: at scale 1, `pixelRatio(1)` gives one
 * pixel and `pixelRatio(1.5)` gives two. `invoiceRowSep` is twice as wide as the window was at the
 * start.
 */
export const PublicStyles = StyleSheet.create({
  rowSeparator: {
    borderBottomColor: SEPARATOR,
    borderBottomWidth: pixelRatio(1),
    marginBottom: separatorMargin,
  },
  columnSeparator: { backgroundColor: SEPARATOR, width: pixelRatio(1) },
  invoiceRowSep: {
    width: deviceWidth * 2,
    height: pixelRatio(1),
    backgroundColor: SEPARATOR,
    marginBottom: separatorMargin,
  },
  commonDivide: { height: scaleSize(2), width: deviceWidth, resizeMode: 'contain' },
  rowSeparator2: { borderBottomColor: SEPARATOR, borderBottomWidth: pixelRatio(1.5) },
  qyldView: {
    height: scaleSize(34),
    borderRadius: scaleSize(4),
    borderColor: LINE_COLOR.LINE_FF6010,
    borderWidth: scaleSize(1),
    paddingHorizontal: scaleSize(4),
    paddingTop: scaleSize(2),
    justifyContent: 'center',
    alignItems: 'center',
    alignSelf: 'flex-start',
    marginLeft: scaleSize(12),
  },
  qyldText: {
    lineHeight: scaleSize(28),
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    fontFamily: 'PingFangSC-Regular',
    fontWeight: '400',
    color: TEXT_COLOR.TEXT_RED_W_COLOR,
  },
});
