import { scaleSize, setSpText } from '@/utils/ScreenUtil';

const shared = {
  THEME: '#FF6010',
  STRESS: '#337DE0',
  SUCCESS: '#3CB298',
  DANGER: '#E64340',
  WARNING: '#FF6010',
  ASSIST_1: '#F5A623',
  ASSIST_2: '#425987',
  BLACK: '#000000',
  WHITE: '#FFFFFF',
} as const;

/** The kit's own colours and sizes, besides those in `ThemeTokens`. */
export const KitTokens = {
  TEXT_COLOR: { ...shared, TITLE: '#333333', SUBTITLE: '#666666', T_999: '#999999', T_CCC: '#CCCCCC' },
  VIEW_COLOR: { ...shared, V_F5: '#F5F5F5', V_FA: '#FAFAFA', V_CCC: '#CCCCCC' },
  TAG_COLOR: { ...shared, BADGE: '#E64340' },
  BORDER_COLOR: { ...shared, B_DDD: '#DDDDDD', B_EEE: '#EEEEEE', B_CCC: '#CCCCCC' },
  /** Black for dimming. The keys are the opacity in per cent. */
  MASK: { 75: 'rgba(0,0,0,0.75)', 50: 'rgba(0,0,0,0.50)', 5: 'rgba(0,0,0,0.05)' },
  FONT_SIZE: {
    PX_12: setSpText(12),
    PX_14: setSpText(14),
    PX_16: setSpText(16),
    PX_18: setSpText(18),
    PX_24: setSpText(24),
    PX_28: setSpText(28),
    PX_32: setSpText(32),
    PX_36: setSpText(36),
  },
  /** In `RADIOS` and `SPACE`, each key is the size in the design, and its value the size on this screen. */
  RADIOS: { 4: scaleSize(4), 8: scaleSize(8), 12: scaleSize(12), 16: scaleSize(16) },
  SPACE: {
    8: scaleSize(8),
    10: scaleSize(10),
    12: scaleSize(12),
    16: scaleSize(16),
    24: scaleSize(24),
    32: scaleSize(32),
  },
} as const;
