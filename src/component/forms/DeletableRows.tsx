import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import ReanimatedSwipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { FormRow, type RowProps } from '@/component/zvComponent/forms/FormRow';
import { AppImages } from '@/component/zvComponent/images';
import { shieldTaps } from '@/component/zvComponent/overlays/Overlay';
import { PressableIcon } from '@/component/zvComponent/PressableIcon';
import { Touchable } from '@/component/zvComponent/Touchable';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface DeletableRowsProps<Item> extends Partial<Pick<RowProps, 'title' | 'isRequired'>> {
  items: readonly Item[];
  keyOf: (item: Item) => string | number;
  /** Renders a row. Its cell must be indented to leave room for the delete icon. */
  renderItem: (item: Item, position: number) => ReactNode;
  onDelete: (position: number) => void;
  /** Runs on a press of the add icon, which is hidden once there are `max` rows. */
  onAdd?: () => void;
  max?: number;
}

/**
 * Rows with a delete icon. A left swipe reveals a delete button, too. With `onAdd`, the title has an add
 * icon.
 */
export function DeletableRows<Item>(props: DeletableRowsProps<Item>) {
  const {
    title,
    isRequired,
    items,
    keyOf,
    renderItem,
    onDelete,
    onAdd,
    max = Number.POSITIVE_INFINITY,
  } = props;
  return (
    <View>
      {!!title && (
        <FormRow
          title={title}
          isRequired={isRequired}
          end={
            onAdd &&
            items.length < max && (
              <PressableIcon
                icon={AppImages.customerAddImg}
                label={`添加${title}`}
                size={scaleSize(40)}
                style={styles.add}
                onPress={onAdd}
              />
            )
          }
        />
      )}
      {items.map((item, position) => (
        <DeletableRow
          key={keyOf(item)}
          showsHow={position === 0}
          onDelete={() => {
            shieldTaps();
            onDelete(position);
          }}
        >
          {renderItem(item, position)}
        </DeletableRow>
      ))}
    </View>
  );
}

interface DeletableRowProps {
  /** Briefly reveals the delete button when the row appears. */
  showsHow: boolean;
  onDelete: () => void;
  children: ReactNode;
}

function DeletableRow({ showsHow, onDelete, children }: DeletableRowProps) {
  const swipeable = useRef<SwipeableMethods>(null);
  const isShowingHow = useRef(showsHow);
  useEffect(() => {
    if (!isShowingHow.current) return;
    const open = setTimeout(() => swipeable.current?.openRight(), 300);
    const close = setTimeout(() => swipeable.current?.close(), 1100);
    const end = setTimeout(() => {
      isShowingHow.current = false;
    }, 1500);
    return () => {
      clearTimeout(open);
      clearTimeout(close);
      clearTimeout(end);
    };
  }, []);
  return (
    <ReanimatedSwipeable
      {...scrollsInBrowsers}
      ref={swipeable}
      friction={1}
      overshootRight={false}
      renderRightActions={() => (
        <Touchable
          style={styles.delete}
          accessibilityRole="button"
          // A tap meant for the row must not delete it.
          onPress={() => !isShowingHow.current && onDelete()}
        >
          <Text style={styles.deleteText}>删除</Text>
        </Touchable>
      )}
    >
      {children}
      <PressableIcon
        icon={AppImages.customerDeleteImg}
        label="删除此行"
        size={scaleSize(40)}
        style={styles.icon}
        onPress={onDelete}
      />
    </ReanimatedSwipeable>
  );
}

/** Marks the rows for a CSS rule in `public/index.html`, as browsers wouldn't scroll a form by its rows. */
const scrollsInBrowsers = { dataSet: { swipedSideways: '' } };

const styles = StyleSheet.create({
  add: { alignSelf: 'center' },
  icon: { position: 'absolute', top: scaleSize(28), left: scaleSize(32) },
  delete: {
    width: scaleSize(148),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: TEXT_COLOR.TEXT_RED_VIII_COLOR,
  },
  deleteText: { color: TEXT_COLOR.TEXT_WHITE_VII_COLOR, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE },
});
