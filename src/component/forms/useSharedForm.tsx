import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { KitTokens } from '@/component/zvComponent/KitTokens';
import { Dialog } from '@/component/zvComponent/layers/Dialog';
import { Refusal } from '@/core/failures';
import { mergeEdit } from '@/core/mergeEdit';
import { OUT_OF_DATE_TEXT, outOfDate } from '@/core/onlyAsShown';
import { scaleSize } from '@/utils/ScreenUtil';

interface SharedForm<Values> {
  /** What the form held when it was opened. */
  opened: Values;
  /** The same of the record as it is now. */
  load: () => Promise<Values | null | undefined>;
  /** Names a field and what is in it, for a user who has to choose between two values. */
  describe: (key: keyof Values & string, values: Values) => FieldText;
}

export interface FieldText {
  title: string;
  text?: string;
}

/**
 * For a form over a record that others change too. Makes its request: only what the user has changed is taken from the
 * form. If somebody else has changed the same meanwhile, the user sees both values, and the next try sends his.
 */
export function useSharedForm<Values extends object>({ opened, load, describe }: SharedForm<Values>) {
  /** What the user knows of the record. */
  const known = useRef(opened);
  return <Result,>(edited: Values, send: (values: Values) => Promise<Result>) =>
    async (): Promise<Result | undefined> => {
      const now = await load();
      if (now === undefined) return undefined;
      if (!now) throw new Refusal(outOfDate());
      const { merged, conflicts } = mergeEdit(known.current, edited, now);
      if (!conflicts.length) return send(merged);
      known.current = { ...known.current };
      for (const key of conflicts) known.current[key] = now[key];
      showConflicts(
        conflicts.map((key) => ({
          ...describe(key as keyof Values & string, edited),
          now: describe(key as keyof Values & string, now).text,
        })),
      );
      throw new Refusal(outOfDate());
    };
}

const showConflicts = (conflicts: (FieldText & { now?: string })[]) =>
  Dialog.show({
    contentComponent: (
      <View style={styles.message}>
        <Text style={styles.title}>{OUT_OF_DATE_TEXT}</Text>
        {conflicts.map(({ title, text, now }) => (
          <View key={title} style={styles.conflict}>
            <Text style={styles.name}>{title}</Text>
            <Text style={styles.text}>{`他人已改为：${now || '空'}`}</Text>
            <Text style={styles.text}>{`您填写的是：${text || '空'}`}</Text>
          </View>
        ))}
      </View>
    ),
  });

const { FONT_SIZE, TEXT_COLOR } = KitTokens;

const styles = StyleSheet.create({
  message: { padding: scaleSize(40), gap: scaleSize(24) },
  title: { textAlign: 'center', fontSize: FONT_SIZE.PX_32, fontWeight: '600', color: TEXT_COLOR.TITLE },
  conflict: { gap: scaleSize(8) },
  name: { fontSize: FONT_SIZE.PX_28, fontWeight: '600', color: TEXT_COLOR.TITLE },
  text: { fontSize: FONT_SIZE.PX_28, color: TEXT_COLOR.SUBTITLE },
});
