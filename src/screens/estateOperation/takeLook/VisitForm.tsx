import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { FormScroll } from '@/component/forms/FormScroll';
import { useLeaveGuard } from '@/component/LeaveGuard';
import { SubmitBar } from '@/component/SubmitBar';
import { DateTimeCell } from '@/component/zvComponent/forms/DateCell';
import { PhotosCell } from '@/component/zvComponent/forms/PhotosCell';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { type Action, runAction } from '@/core/runAction';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface VisitFormProps {
  /** The first visit to an estate, or a later one. */
  visit: '带看' | '复访';
  noTimeText: string;
  noPhotosText: string;
  /** Asks before leaving even if the form is empty. */
  alwaysAsks?: boolean;
  hasWatermark?: boolean;
  save: (time: string, photos: string[]) => Action<unknown>;
  /** Details of the customer's report (报备单), shown above the form's fields. */
  children: ReactNode;
  /** Whether the fields and the button are shown: false while `children` may still move them. */
  isReady?: boolean;
}

/** The page that records when a customer was at an estate, with photos of the signed sheet. */
export function VisitForm(props: VisitFormProps) {
  const { visit, noTimeText, noPhotosText, alwaysAsks, hasWatermark, save, children, isReady = true } = props;
  const [time, setTime] = useState('');
  const [photos, setPhotos] = useState<string[]>([]);
  const { backClick, leaveDialog } = useLeaveGuard(alwaysAsks || !!time || photos.length > 0);
  const submit = () =>
    runAction({
      ...save(time, photos),
      checks: [
        [!time, noTimeText],
        [!photos.length, noPhotosText],
      ],
    });
  return (
    <View style={styles.page}>
      <PageHeader title={`${visit}单`} backClick={backClick} />
      <WatermarkView watermark={hasWatermark ? undefined : ''}>
        <FormScroll bar={isReady && <SubmitBar text="保存" onPress={submit} />}>
          <View style={styles.report}>{children}</View>
          {isReady && (
            <>
              <Text style={styles.title} role="heading">
                {visit}信息
              </Text>
              <DateTimeCell title={`${visit}时间`} isRequired canClear value={time} onChange={setTime} />
              <PhotosCell title={`${visit}单`} isRequired value={photos} onChange={setPhotos} />
            </>
          )}
        </FormScroll>
      </WatermarkView>
      {leaveDialog}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  report: { marginVertical: scaleSize(16) },
  title: {
    paddingHorizontal: scaleSize(24),
    lineHeight: scaleSize(88),
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
});
