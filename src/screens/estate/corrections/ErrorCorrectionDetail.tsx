/*
 * Shows one correction, loaded by the id in the route, and offers the step that closes it.
 * `RecordPage` calls two functions with the loaded record, one for the actions and one for the
 * content. The record's status decides the banner, the action and whether a result is shown.
 * `enterIsMy` from the route tells whether the correction is the user's own, which withholds the
 * action and changes the contact that `Facts` presents.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { RecordPage } from '@/component/records/RecordPage';
import { type RecordRow, RecordRows } from '@/component/records/RecordRows';
import { RecordStatus } from '@/component/records/RecordStatus';
import { Section } from '@/component/records/Section';
import { Stamp } from '@/component/records/Stamp';
import { tagColors } from '@/component/records/Tag';
import { useCall } from '@/component/useCall';
import { ImageUploadGrid } from '@/component/zvComponent/photos/ImageUploadGrid';
import { AppStorage } from '@/core/AppStorage';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { useRecord } from '@/core/useRecord';
import { useRowStatus } from '@/core/useRowStatus';
import { isPending, isSettled, pendingLook, settledLook } from '@/data/estate/corrections/correctionStatus';
import { ErrorCorrectionApi } from '@/data/estate/corrections/ErrorCorrectionApi';
import { ifCorrectionUnchanged } from '@/data/estate/corrections/ifUnchanged';
import type { CorrectionAttachment, CorrectionRecord } from '@/data/estate/corrections/types';
import { roleMap } from '@/utils/authority';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';

/** A correction with the errors found and the result. */
export default function ErrorCorrectionDetail() {
  const { correctId, status, enterIsMy } = useParams('ErrorCorrectionDetail');
  const result = useRecord({ id: correctId, request: ErrorCorrectionApi.errorCorrectDetail });
  // Passes on the status that the list row had and the loaded one, which is undefined until the
  // record is there.
  useRowStatus('estates', status, result.record?.correctStatus);
  return (
    <RecordPage
      title="纠错详情"
      result={result}
      actions={(correction) => [
        isPending(correction) &&
          !enterIsMy && {
            text: '处理纠纷',
            grant: 'errorCorrectionCanDeal',
            // The wrapper is made from the correction as loaded here and travels in the params, so
            // the deal page can put its request into it. This action exists only for a pending
            // correction that isn't the user's own; otherwise the entry in the list is false.
            onPress: () =>
              NavigationService.goPage(
                { correctId: correction.id, ifUnchanged: ifCorrectionUnchanged(correction) },
                'ErrorCorrectionDeal',
              ),
          },
      ]}
    >
      {(correction) => (
        <ScrollView style={styles.page} contentContainerStyle={styles.content}>
          <RecordStatus state={isPending(correction) ? pendingLook : settledLook} />
          <Facts correction={correction} isMine={enterIsMy} />
          {isSettled(correction) && <Result correction={correction} />}
          <Section title="纠错内容">
            <View style={styles.parts}>
              {[...(correction.correctOptionsList ?? []).entries()].map(([position, part]) => (
                <View key={position}>
                  <Text style={styles.text}>
                    <Text style={styles.type}>{` ${part.correctTypeName ?? ''} `}</Text>
                    {`  ${part.correctContent ?? ''}`}
                  </Text>
                  <Photos of={part.correctAttachmentList} />
                </View>
              ))}
            </View>
          </Section>
        </ScrollView>
      )}
    </RecordPage>
  );
}

/** Labels padded to the width of four characters. */
const labels = {
  submitter: '提\u2002交\u2002人',
  phone: '电\u3000\u3000话',
  channel: '渠\u3000\u3000道',
  city: '城\u3000\u3000市',
};

/**
 * `||` replaces an empty string as well as null and undefined, so a correction without a number
 * shows 纠错编号 with a dash.
 */
const row = (label: string, value?: string | null): RecordRow => ({ label, value: value || '-', lines: 3 });

/** The estate, and whom to call: the submitter, or the on-site contact for the user's own correction. */
function Facts({ correction, isMine }: { correction: CorrectionRecord; isMine: boolean }) {
  const call = useCall();
  // Adds a color and a call to a plain row. Without a number `call` is false, so the dash that
  // `row` puts in doesn't come with a call.
  const phone = (number?: string | null): RecordRow => ({
    ...row(labels.phone, number),
    color: THEME_COLOR,
    call: !!number && (() => call(number)),
  });
  // `Number` accepts the channel as 2 or as '2'. Other values, a missing one included, get the
  // second name.
  const channel = row(labels.channel, Number(correction.correctChannel) === 2 ? 'ZV管家' : 'DAdu');
  // Built ahead of the branches because its place varies: below the estate for the user's own
  // correction, below the submitter's details otherwise.
  const submitTime = row('提交时间', correction.correctSubmitTime);
  // For the user's own correction the second block names the on-site contact, otherwise the
  // submitter. Only the super manager sees the city, as a nested pair with the channel; other
  // roles get the channel alone.
  return (
    <>
      <Section title="楼盘信息">
        <RecordRows
          rows={[
            row('楼盘名称', correction.houseName),
            row('楼盘地址', correction.houseAddress),
            row('纠错编号', correction.correctNum),
            isMine && submitTime,
          ]}
        />
      </Section>
      <View style={styles.people}>
        <RecordRows
          rows={
            isMine
              ? [
                  {
                    ...row('新房案场', correction.caseFieldUserName),
                    tag: { text: '案场', ...tagColors.role },
                  },
                  phone(correction.caseFieldCellPhone),
                ]
              : [
                  {
                    ...row(labels.submitter, correction.createBy),
                    tag: { text: '提交', ...tagColors.customer },
                  },
                  phone(correction.createCellPhone),
                  AppStorage.get('role') === roleMap.superManager
                    ? [channel, row(labels.city, correction.cityName)]
                    : channel,
                  submitTime,
                ]
          }
        />
      </View>
    </>
  );
}

/**
 * Used only for a settled correction. The stamp comes after the section so that it is painted on
 * top, and being positioned absolutely it doesn't move the text.
 */
const Result = ({ correction }: { correction: CorrectionRecord }) => (
  <View>
    <Section
      title="处理结果"
      action={<Text style={styles.time}>处理时间：{correction.correctHandlingTime || '-'}</Text>}
    >
      <View style={styles.result}>
        <Text style={[styles.text, styles.besideStamp]}>{correction.correctResult || '-'}</Text>
        <Photos of={correction.correctResultAttachmentList} />
      </View>
    </Section>
    <Stamp word="处理完成" style={styles.stamp} />
  </View>
);

/**
 * Gives false, which React draws as nothing, when the list is missing or empty. The `!!` is
 * needed: a bare length of 0 would be rendered as a number, which React Native doesn't accept
 * outside a `Text`.
 */
const Photos = ({ of: photos }: { of?: CorrectionAttachment[] | null }) =>
  !!photos?.length && <ImageUploadGrid isOnlyShow imageArray={photos.map(({ fileUrl }) => fileUrl)} />;

/**
 * `besideStamp` keeps the result clear of the stamp. The stamp reaches 16 + 140 = 156 in from the
 * right edge, while the text stops at least 24 + 152 = 176 before it. The minimum height holds the
 * space beside the stamp even when the result is a single line, so the photos start lower down.
 * `stamp` ignores touches, as it lies over the section.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  content: { gap: scaleSize(16), paddingBottom: scaleSize(24) },
  people: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  time: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  result: { padding: scaleSize(24), paddingBottom: scaleSize(8) },
  besideStamp: { minHeight: scaleSize(124), marginRight: scaleSize(152) },
  text: {
    marginBottom: scaleSize(16),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(42),
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  stamp: {
    position: 'absolute',
    top: scaleSize(104),
    right: scaleSize(16),
    width: scaleSize(140),
    height: scaleSize(140),
    opacity: 0.6,
    pointerEvents: 'none',
  },
  parts: { padding: scaleSize(24), gap: scaleSize(8) },
  type: { ...tagColors.role, fontSize: TEXT_FONTSIZE.TEXT_12_SIZE },
});
