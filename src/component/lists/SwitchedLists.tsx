/*
 * Stacks lists in the same place and shows one at a time, with a row of tabs above them once there
 * is more than one. The parent owns the selection: a tap only calls `onShow`, and the view changes
 * when the new index comes back as `shown`. Hidden lists are still rendered, so switching doesn't
 * unmount them.
 */
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/component/zvComponent/Touchable';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { SeparatorLine } from '../zvComponent/SeparatorLine';
import { SwitchedView } from './SwitchedView';

interface SwitchedListsProps {
  /**
   * `kind` is the React key of both tab and list, so it must be unique and stay the same between
   * renders; a changed one would remount the list.
   */
  lists: readonly { kind: string; label?: string; content: ReactElement }[];
  /**
   * An index outside `lists` marks no tab and hides every list.
   */
  shown: number;
  onShow: (index: number) => void;
}

/** One list, or several behind a switch. Hidden lists keep their rows and scroll position. */
export const SwitchedLists = ({ lists, shown, onShow }: SwitchedListsProps): ReactNode => (
  <>
    {lists.length > 1 && (
      <>
        <SeparatorLine />
        <View style={styles.switch} role="tablist">
          {lists.map(({ kind, label }, index) => (
            <Touchable
              key={kind}
              role="tab"
              aria-selected={index === shown}
              onPress={() => onShow(index)}
              hitSlop={6}
              style={[styles.choice, index === shown && styles.chosen]}
            >
              <Text style={[styles.text, index === shown && styles.chosenText]}>{label}</Text>
            </Touchable>
          ))}
        </View>
      </>
    )}
    <View style={styles.lists}>
      {lists.map(({ kind, content }, index) => (
        <SwitchedView key={kind} isShown={index === shown}>
          {content}
        </SwitchedView>
      ))}
    </View>
  </>
);

/**
 * The stacked views are positioned absolutely and give their container no height, so `lists` needs
 * its `flex: 1`.
 */
const styles = StyleSheet.create({
  lists: { flex: 1 },
  switch: {
    flexDirection: 'row',
    gap: scaleSize(24),
    paddingHorizontal: scaleSize(24),
    paddingVertical: scaleSize(12),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  choice: {
    flex: 1,
    height: scaleSize(64),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(4),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  chosen: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_FFECE3 },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  chosenText: { fontWeight: '500', color: TEXT_COLOR.TEXT_ORANGE_COLOR },
});
