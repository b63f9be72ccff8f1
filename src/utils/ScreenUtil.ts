import { Dimensions, PixelRatio } from 'react-native';

const window = Dimensions.get('window');
const screen = Dimensions.get('screen');

export const deviceWidth = window.width;
export const deviceHeight = window.height;
/** @public */
export const deviceScreenWidth = screen.width;
/** @public */
export const deviceScreenHeight = screen.height;

/** The design is 750 units wide, for a window of 375 × 667 points. */
const upright = Math.min(deviceHeight / 667, deviceWidth / 375);
/** Keeps everything readable on a phone that starts the app in landscape. */
const onPhone = deviceWidth > deviceHeight ? Math.max(upright, Math.min(deviceHeight / 375, 1)) : upright;
/** On computers, the app runs in a frame of the design's width, which may be low. */
const scale = globalThis.frameElement ? Math.min(deviceWidth / 375, 1) : onPhone;

/** Converts lengths of the design to points, for the window's size at the app's start. */
export const ScreenUtil = {
  scaleSize: (units: number) => Math.round(units * scale + 0.5) / 2,
  setSpText: (units: number) => Math.round(units * scale + 0.5) / 2,
  /** A line width that is a whole number of physical pixels. */
  pixelRatio: (units: number) => Math.round(units * scale) / PixelRatio.get(),
};

/** The height of an element with text: it grows with the user's font size. */
export const scaleTextHeight = (units: number) =>
  ScreenUtil.scaleSize(units) * Math.max(1, PixelRatio.getFontScale());

export const { scaleSize, setSpText, pixelRatio } = ScreenUtil;
