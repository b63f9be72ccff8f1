import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { navigationRef } from '@/core/NavigationService';
import { windowInsets } from '@/platform/windowInsets';
import { abbreviateText } from '@/utils/format';
import { pixelRatio, scaleSize, setSpText } from '@/utils/ScreenUtil';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, THEME_COLOR } from '@/utils/ThemeTokens';
import {
  alignWheels,
  chosenTexts,
  type WheelChoice,
  type WheelPickerData,
  type WheelText,
} from '@/utils/wheels';
import { KitTokens } from '../KitTokens';
import { overlaySlot } from '../overlays/Overlay';
import { ZVModalBox } from '../overlays/ZVModalBox';
import { Touchable } from '../Touchable';
import { ENTRY_HEIGHT, Wheel } from './Wheel';

/** `type` is passed to every callback, so that one function can serve several pickers. */
type PickerArguments<Type extends string> = [data: WheelPickerData, type: Type, ...Choosing<Type>];

type Choosing<Type extends string> = [
  selected?: readonly WheelText[],
  onConfirm?: (type: Type, values: string[], indexes: number[]) => void,
  onCancel?: (type: Type, data: WheelPickerData, selected?: readonly WheelText[]) => void,
  onSelect?: (type: Type, values: string[]) => void,
];

interface Look {
  title?: string;
  confirmText?: string;
  confirmColor?: string;
  cancelText?: string;
  /** One character per wheel, shown beside its chosen entry. */
  units?: string;
  /** Each wheel's name for screen readers, or a single name for all wheels. */
  names?: readonly string[];
}

const slot = overlaySlot({ isModal: true });

const show =
  (look: Look) =>
  <Type extends string>(...[data, type, selected, onConfirm, onCancel, onSelect]: PickerArguments<Type>) =>
    slot.show(
      <WheelPanel
        {...look}
        data={data}
        selected={selected ?? []}
        onConfirm={(values, indexes) => onConfirm?.(type, values, indexes)}
        onCancel={() => onCancel?.(type, data, selected)}
        onSelect={(values) => onSelect?.(type, values)}
      />,
    );

/**
 * Opens a picker with as many wheels as the data has levels. Only "确定" chooses a value: "取消", the dimmed
 * background and the hardware back button close the picker without a change.
 */
export const PickerShow = show({});

/** Returns a function like `PickerShow` that also names the wheels for screen readers. */
export const namedPicker = (...names: string[]) => show({ names });

/** Picks a date, or a date and time. */
export const DatePickerShow = show({ units: '年月日时分' });

export const TimePickerShow = show({ units: '时分' });

const blue = { confirmColor: TEXT_COLOR.TEXT_BLUE_VII_COLOR };

export const TypePickerShow = <Type extends string>(
  data: WheelPickerData,
  type: Type,
  title: string,
  ...choosing: Choosing<Type>
) => show({ title, ...blue })(data, type, ...choosing);

export const StartPickerShow = show({
  title: '选择开始日期',
  confirmText: '下一步',
  cancelText: '重置',
  units: '年月日',
  ...blue,
});

export const EndPickerShow = show({
  title: '选择结束日期',
  cancelText: '重置',
  units: '年月日',
  ...blue,
});

export const PickerHide = slot.hide;

interface WheelPanelProps extends Look {
  data: WheelPickerData;
  selected: readonly WheelText[];
  onConfirm: (values: string[], indexes: number[]) => void;
  onCancel: () => void;
  onSelect: (values: string[]) => void;
}

function WheelPanel({ data, selected, onConfirm, onCancel, onSelect, ...look }: WheelPanelProps) {
  const [isOpen, setOpen] = useState(true);
  const [wheels, setWheels] = useState(() => alignWheels(data, selected));
  /** The same wheels, renewed before React renders them. */
  const newest = useRef(wheels);
  /** The index of each wheel's chosen entry, up to date even while the wheel is turning. */
  const positions = useRef(positionsOf(wheels));

  // The picker closes when the user leaves the page.
  useEffect(() => navigationRef.addListener('state', PickerHide), []);

  const settle = () => {
    const texts = newest.current.map((wheel, level) => wheel.texts[positions.current[level] ?? 0]);
    newest.current = alignWheels(data, texts, positions.current);
    positions.current = positionsOf(newest.current);
    return newest.current;
  };
  const rest = () => {
    const before = positionsOf(newest.current).join();
    const settled = settle();
    if (positionsOf(settled).join() === before) return;
    setWheels(settled);
    onSelect(chosenTexts(settled));
  };
  const answer = (callback: () => void) => () => {
    if (!isOpen) return;
    setOpen(false);
    slot.release();
    callback();
  };
  const confirm = () => {
    const settled = settle();
    onConfirm(chosenTexts(settled), positionsOf(settled));
  };

  return (
    <View style={[StyleSheet.absoluteFill, !isOpen && styles.leaving]}>
      <ZVModalBox
        isOpen={isOpen}
        onClosed={PickerHide}
        entry="bottom"
        style={styles.panel}
        contentView={
          <>
            <View style={styles.bar}>
              <BarButton
                text={look.cancelText ?? '取消'}
                color={TEXT_COLOR.TEXT_VVIII_COLOR}
                onPress={answer(onCancel)}
              />
              <Text style={styles.title}>{look.title}</Text>
              <BarButton
                text={look.confirmText ?? '确定'}
                color={look.confirmColor ?? THEME_COLOR}
                onPress={answer(confirm)}
              />
            </View>
            <View style={styles.wheels}>
              <View style={styles.middle} aria-hidden>
                {look.units &&
                  wheels.map((_, level) => <Unit key={look.units?.[level]} text={look.units?.[level]} />)}
              </View>
              {wheels.map(({ texts, position }, level) => (
                // A wheel that offers other entries is a new one, and starts at its `position`.
                <View key={[level, ...texts].join()} style={styles.wheel}>
                  <Wheel
                    label={nameOf(look, level)}
                    texts={texts.map(shorten)}
                    position={position}
                    onTurn={(turned) => {
                      // A wheel that is about to be replaced may still be turning.
                      if (newest.current[level]?.texts.join() === texts.join())
                        positions.current[level] = turned;
                    }}
                    onRest={rest}
                  />
                </View>
              ))}
            </View>
          </>
        }
      />
    </View>
  );
}

/** Invisible digits push the unit to the right of the number, at any text size. */
const Unit = ({ text = '' }: { text?: string }) => (
  <View style={styles.unit}>
    <Text style={styles.unseen}>{text === '年' ? '年0000' : `${text}00`}</Text>
    <Text style={styles.unitText}>{text}</Text>
  </View>
);

const nameOf = ({ units, names = [], title = '选项' }: Look, level: number) =>
  units?.[level] ?? names[level] ?? names.at(-1) ?? title;

/** Shortens texts, but not numbers: two phone numbers may differ in their last digits only. */
const shorten = (text: string) => (/^\+?[\d-]+$/.test(text) ? text : abbreviateText(text, 10));

const positionsOf = (wheels: WheelChoice[]) => wheels.map(({ position }) => position);

const BarButton = ({ text, color, onPress }: { text: string; color: string; onPress: () => void }) => (
  <Touchable style={styles.button} accessibilityRole="button" onPress={onPress}>
    <Text style={[styles.buttonText, { color }]}>{text}</Text>
  </Touchable>
);

const BAR_HEIGHT = scaleSize(96);

const styles = StyleSheet.create({
  leaving: { pointerEvents: 'none' },
  panel: {
    height: BAR_HEIGHT + 5 * ENTRY_HEIGHT + windowInsets.bottom,
    borderTopLeftRadius: scaleSize(24),
    borderTopRightRadius: scaleSize(24),
    overflow: 'hidden',
  },
  bar: {
    height: BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: pixelRatio(1),
    borderBottomColor: LINE_COLOR.LINE_EEEEEE,
  },
  title: {
    flex: 1,
    textAlign: 'center',
    fontSize: setSpText(32),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  button: { height: '100%', paddingHorizontal: scaleSize(32), justifyContent: 'center' },
  buttonText: { fontSize: setSpText(32) },
  wheels: { flexDirection: 'row', overflow: 'hidden' },
  wheel: { flex: 1 },
  middle: {
    position: 'absolute',
    top: 2 * ENTRY_HEIGHT,
    width: '100%',
    height: ENTRY_HEIGHT,
    flexDirection: 'row',
    backgroundColor: KitTokens.MASK[5],
  },
  unit: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  unseen: { fontSize: setSpText(32), opacity: 0 },
  unitText: { fontSize: setSpText(32), color: TEXT_COLOR.TEXT_VVIII_COLOR },
});
