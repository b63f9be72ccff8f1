import { useLayoutEffect, useRef } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { KitTokens } from '@/component/zvComponent/KitTokens';
import { Dialog } from '@/component/zvComponent/overlays/Dialog';
import { OUT_OF_DATE_TEXT, outOfDate, refuse } from '@/core/ifUnchanged';
import { isUnconfirmed } from '@/core/requestErrors';
import { type ComparedParts, type KeyGroups, threeWayMerge } from '@/core/threeWayMerge';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import type { FieldText } from './validation';

interface ConcurrentEdit<Values> {
  /** The form's values when it was opened. */
  opened: Values;
  /** The fields without edits, if they follow the record when it reloads. */
  unedited?: Partial<Values>;
  /** Loads the current record as form values. */
  load: () => Promise<Values | null | undefined>;
  /** Returns a field's title and value as the user sees them in a conflict. */
  describe: (key: keyof Values & string, values: Values) => FieldText;
  /** The form's current values with masked phone numbers. Needed if `load` masks phone numbers. */
  masked?: Values;
  /** Groups of fields that are merged as one value, such as a district and its trade area. */
  together?: KeyGroups<Values>;
  /** What of a list's entry counts as a change. Its other fields, such as an id, are only sent back. */
  compared?: ComparedParts<Values>;
  /** Puts a colleague's changes into the form. The user sees them before the form is sent. */
  adopt?: (changes: Partial<Values>) => void;
}

interface Conflict {
  theirs: FieldText;
  /** Undefined if the user didn't change the field. */
  own?: FieldText;
}

/**
 * Returns a wrapper for a form's request, so that only edited fields change. If a colleague has changed the
 * same fields, the request isn't sent, and the user sees both values. Submitting again sends the user's own.
 */
export function useConcurrentEdit<Values extends object>(form: ConcurrentEdit<Values>) {
  const { opened, unedited, load, describe, masked, together, compared, adopt } = form;
  /** The versions of the record that the user has seen or submitted. Refused submissions are removed. */
  const known = useRef([opened]);
  /** Returns the known versions, with the fields without edits as the form shows them. */
  const seen = () => known.current.map((values) => ({ ...values, ...unedited }));
  useLayoutEffect(() => {
    known.current = seen();
  });
  return <Result,>(edited: Values, send: (values: Values) => Promise<Result>) =>
    async (): Promise<Result | undefined> => {
      // Belongs to `edited`, even if the form has shown a newer record since.
      const before = seen();
      const now = await load();
      if (now === undefined) return undefined;
      if (!now) return refuse();
      const { merged, conflicts, unseen } = threeWayMerge(before, edited, now, together, compared);
      const hidden = adopt ? unseen : [];
      if (!conflicts.length && !hidden.length) {
        known.current = [...before, edited, masked ?? edited];
        return send(merged).catch((failure) => {
          if (!isUnconfirmed(failure)) known.current = before;
          throw failure;
        });
      }
      const theirs: Partial<Values> = {};
      for (const key of hidden) theirs[key] = now[key];
      if (hidden.length) adopt?.({ ...theirs });
      for (const key of conflicts) theirs[key] = now[key];
      known.current = before.map((values) => ({ ...values, ...theirs }));
      const textOf = (key: keyof Values, values: Values) => describe(key as keyof Values & string, values);
      showConflicts([
        ...conflicts.map((key) => ({ theirs: textOf(key, now), own: textOf(key, edited) })),
        ...hidden.map((key) => ({ theirs: textOf(key, now) })),
      ]);
      throw outOfDate();
    };
}

const showConflicts = (conflicts: Conflict[]) =>
  Dialog.show({
    contentComponent: (
      <ScrollView style={styles.all} contentContainerStyle={styles.message}>
        <Text style={styles.title}>{OUT_OF_DATE_TEXT}</Text>
        {conflicts
          .filter(({ theirs }) => theirs.title)
          .map(({ theirs, own }) => (
            <View key={theirs.title} style={styles.conflict}>
              <Text style={styles.name}>{theirs.title}</Text>
              <Value label="他人已改为" value={theirs} />
              {own && <Value label="您填写的是" value={own} />}
            </View>
          ))}
      </ScrollView>
    ),
  });

const Value = ({ label, value: { text, photos = [] } }: { label: string; value: FieldText }) => (
  <>
    <Text style={styles.text}>{`${label}：${text || (photos.length ? '' : '空')}`}</Text>
    {photos.length > 0 && (
      <View style={styles.photos}>
        {photos.map((url) => (
          <Image key={url} source={{ uri: url }} style={styles.photo} />
        ))}
      </View>
    )}
  </>
);

const { FONT_SIZE, TEXT_COLOR } = KitTokens;

const styles = StyleSheet.create({
  /** Leaves room for the dialog's button below long texts. */
  all: { flexGrow: 0, maxHeight: scaleSize(900) },
  message: { padding: scaleSize(40), gap: scaleSize(24) },
  title: { textAlign: 'center', fontSize: FONT_SIZE.PX_32, fontWeight: '600', color: TEXT_COLOR.TITLE },
  conflict: { gap: scaleSize(8) },
  name: { fontSize: FONT_SIZE.PX_28, fontWeight: '600', color: TEXT_COLOR.TITLE },
  photos: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSize(8) },
  photo: { width: scaleSize(96), height: scaleSize(96), borderRadius: scaleSize(8) },
  text: { fontSize: FONT_SIZE.PX_28, color: TEXT_COLOR.SUBTITLE },
});
