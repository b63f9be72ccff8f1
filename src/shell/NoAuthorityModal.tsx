/*
 * Draws a full-page notice with a picture, a text and buttons, chosen by the kind of access error.
 * `NoAuthorityModal` turns the error kind into a text, an optional retry and the actions;
 * `NoAuthorityView` just lays them out, so other pages can use it with their own content. Retrying
 * calls `startSession`, while the buttons lead to the login page or the role choice.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { AppImages, type ImageSource } from '@/component/zvComponent/images';
import { Touchable } from '@/component/zvComponent/Touchable';
import { NavigationService } from '@/core/NavigationService';
import type { AccessError } from '@/data/app/reducer';
import { Image } from '@/platform/Image';
import { useSlice } from '@/store/appStore';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE, VIEW_RADIOS } from '@/utils/ThemeTokens';
import { startSession } from './useMainSession';

interface NoAuthorityViewProps {
  picture: ImageSource;
  text: string;
  /** Makes the picture and its text a button. */
  retry?: { caption: string; onPress: () => void };
  /** The buttons, top to bottom. */
  actions: { caption: string; onPress: () => void }[];
}

/**
 * Without `retry`, the notice is disabled and has no button role, so screen readers don't offer it
 * as one. The captions serve as React keys, so they must differ within `actions`.
 */
export const NoAuthorityView = ({ picture, text, retry, actions }: NoAuthorityViewProps) => (
  <View style={styles.page}>
    <Pressable
      style={styles.notice}
      accessibilityRole={retry && 'button'}
      disabled={!retry}
      onPress={retry?.onPress}
    >
      <Image source={picture} style={styles.picture} />
      <Text style={styles.text}>{text}</Text>
      {retry && <Text style={styles.hint}>{retry.caption}</Text>}
    </Pressable>
    {actions.map(({ caption, onPress }) => (
      <Touchable key={caption} accessibilityRole="button" style={styles.button} onPress={onPress}>
        <Text style={styles.caption}>{caption}</Text>
      </Touchable>
    ))}
  </View>
);

export const chooseRole = () => NavigationService.goPage({}, 'ChooseRole');

/** The grants couldn't be checked, usually because the phone is offline. */
export const CHECK_FAILED = 100;

/**
 * Adding a kind here changes more than its text: the page then also offers the role switch.
 */
const texts: Partial<Record<AccessError, string>> = {
  200: '权限配置错误，请联系管理员',
  300: '暂无权限，请联系管理员',
};

/** Replaces the main tabs if the user's grants don't allow using the app or couldn't be checked. */
export function NoAuthorityModal({ errorKind }: { errorKind: AccessError }) {
  // Comes from the store, so the retry caption switches between loading and reload without any
  // state in this component.
  const { isCheckedAuthority } = useSlice('app');
  // Decides both message and buttons. For 200 there is a text, so it appears with both buttons and
  // no retry. `CHECK_FAILED` (100) has none, so the general text appears with the retry and just
  // the account switch.
  const text = texts[errorKind];
  const switchAccount = { caption: '切换账号', onPress: NavigationService.resetToLoginPage };
  return (
    <NoAuthorityView
      picture={AppImages.systemErrorImage}
      text={text ?? '系统异常，正在维护中'}
      retry={
        errorKind === CHECK_FAILED
          ? { caption: isCheckedAuthority ? '加载中...' : '点击重新加载', onPress: startSession }
          : undefined
      }
      actions={text ? [switchAccount, { caption: '切换角色', onPress: chooseRole }] : [switchAccount]}
    />
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  picture: { width: scaleSize(350), height: scaleSize(350) },
  notice: { alignItems: 'center', marginBottom: scaleSize(40) },
  text: {
    marginTop: scaleSize(40),
    fontSize: TEXT_FONTSIZE.TEXT_15_SIZE,
    color: TEXT_COLOR.TEXT_GRAY_VII_COLOR,
  },
  hint: {
    marginTop: scaleSize(16),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.TEXT_GRAY_VII_COLOR,
  },
  button: {
    width: scaleSize(360),
    height: scaleSize(88),
    marginTop: scaleSize(24),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: LINE_COLOR.LINE_DDDDDD,
    borderRadius: VIEW_RADIOS.RADIOS_8_SIZE,
  },
  caption: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
});
