import LibraryWheel from '@quidone/react-native-wheel-picker';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaleSize, setSpText } from '@/utils/ScreenUtil';
import { TEXT_COLOR } from '@/utils/ThemeTokens';
import { turnAccess } from '../turnAccess';

export interface WheelProps {
  /** The wheel's name for screen readers. */
  label: string;
  texts: string[];
  position: number;
  /** Gets the index of the chosen entry, also while the wheel is turning. */
  onTurn: (position: number) => void;
  onRest: () => void;
}

export const ENTRY_HEIGHT = scaleSize(96);

export function Wheel({ label, texts, position, onTurn, onRest }: WheelProps) {
  /** Where this wheel last came to rest. The library turns it to each new `value`. */
  const [rested, setRested] = useState(position);
  const turnBy = (step: number) => {
    const next = Math.min(Math.max(position + step, 0), texts.length - 1);
    setRested(next);
    onTurn(next);
    onRest();
  };
  return (
    <View {...turnAccess({ label, value: texts[position] ?? '', onTurn: turnBy })}>
      <View aria-hidden>
        <LibraryWheel
          data={texts.map((label, value) => ({ value, label }))}
          value={rested}
          width="100%"
          itemHeight={ENTRY_HEIGHT}
          visibleItemCount={7}
          enableScrollByTapOnItem
          itemTextStyle={styles.entry}
          renderOverlay={null}
          onValueChanging={({ index }) => {
            onTurn(index);
            // The library reports no rest where the wheel rested before.
            if (index === rested) onRest();
          }}
          onValueChanged={({ index }) => {
            setRested(index);
            onRest();
          }}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  entry: {
    // Overrides the library's line height, which exceeds the entry's height with large text.
    lineHeight: undefined,
    marginVertical: 'auto',
    fontSize: setSpText(32),
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
});
