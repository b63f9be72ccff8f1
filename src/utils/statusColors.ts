import { BACKGROUND_COLOR, TEXT_COLOR, THEME_COLOR } from './ThemeTokens';
/** Tag colours that mean the same on every screen. */
export const statusColors = {
  pending: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_FFECE3, color: THEME_COLOR },
  passed: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_D5FEF0, color: TEXT_COLOR.TEXT_VVII_COLOR },
  rejected: { backgroundColor: '#FFF1F0', color: TEXT_COLOR.TEXT_RED_VIII_COLOR },
  invalid: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR, color: TEXT_COLOR.TEXT_VVV_COLOR },
} as const;
