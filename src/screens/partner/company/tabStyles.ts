/*
 * Holds the page, spacing and block styles that the company tabs share, so that their blocks look
 * alike.
 */
import { StyleSheet } from 'react-native';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';

export const tabStyles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  blocks: { gap: scaleSize(16), paddingBottom: scaleSize(48) },
  block: { backgroundColor: '#FFFFFF' },
});
