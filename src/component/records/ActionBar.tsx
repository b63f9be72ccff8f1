import { StyleSheet, View } from 'react-native';
import { Button } from '@/component/zvComponent/Button';
import type { ImageSource } from '@/component/zvComponent/images';
import { DoubleTapGuard } from '@/component/zvComponent/overlays/DoubleTapGuard';
import { useTappingOn } from '@/component/zvComponent/overlays/Overlay';
import { useGrants } from '@/core/grants';
import { windowInsets } from '@/platform/windowInsets';
import type { AuthorityKey } from '@/utils/authority';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, LINE_COLOR } from '@/utils/ThemeTokens';

export interface BarAction {
  text: string;
  /** Outlined, for a secondary action. */
  plain?: boolean;
  /** "danger" is red, "success" green, "default" white. "disabled" is grey, but can be pressed. */
  type?: 'primary' | 'danger' | 'success' | 'default' | 'disabled';
  icon?: ImageSource;
  disabled?: boolean;
  grant?: AuthorityKey;
  onPress: () => void;
}

/** Buttons side by side at the bottom of a page. Renders nothing if there are none. */
export function ActionBar({ actions }: { actions: (BarAction | false | null | undefined)[] }) {
  const granted = useGrants();
  const shown = actions.filter(
    (action) => !!action && (!action.grant || granted(action.grant)),
  ) as BarAction[];
  const isTappingOn = useTappingOn(shown.map(({ text }) => text).join());
  if (shown.length === 0) return null;
  return (
    <View style={styles.bar}>
      {shown.map(({ text, plain, type = 'primary', icon, disabled, onPress }) => (
        <View key={text} style={styles.share}>
          <Button
            type={disabled ? 'disabled' : type}
            line={plain}
            size="large"
            text={text}
            icon={icon}
            iconStyle={styles.icon}
            disabled={disabled}
            style={styles.button}
            onPress={() => !isTappingOn() && onPress()}
          />
        </View>
      ))}
      <DoubleTapGuard />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: scaleSize(24),
    paddingTop: scaleSize(16),
    paddingHorizontal: scaleSize(24),
    paddingBottom: scaleSize(16) + windowInsets.bottom,
    borderTopWidth: pixelRatio(1),
    borderTopColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  share: { flex: 1 },
  icon: { width: scaleSize(40), height: scaleSize(40), marginRight: scaleSize(12) },
  button: { width: '100%', borderRadius: scaleSize(48) },
});
