/*
 * Puts two buttons on a report: one copies it as text, the other shares a picture of the view
 * behind `facts`. The copy path runs in a fixed order: settle the phone numbers by the user's
 * grants, build the lines, log the copy with the backend, and only then release the text to the
 * clipboard. The picture path uses neither the grants nor the log call here.
 */
import type { ComponentRef, RefObject } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { sharePicture } from '@/component/sharePicture';
import { AppImages } from '@/component/zvComponent/images';
import { tellCopied } from '@/component/zvComponent/overlays/copyText';
import { PressableThrottle } from '@/component/zvComponent/PressableThrottle';
import { useGrants } from '@/core/grants';
import { ApiError } from '@/core/requestErrors';
import { runAction } from '@/core/runAction';
import { EstateOperationApi } from '@/data/estateOperation/EstateOperationApi';
import type { ReportDetail } from '@/data/estateOperation/types';
import { toClipboard } from '@/platform/clipboard';
import { Image } from '@/platform/Image';
import { maskPhones } from '@/utils/RegularUtil';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import { reportText } from './reportText';

interface ReportToolsProps {
  report: Partial<ReportDetail>;
  /** The view that is shared as a picture. */
  facts: RefObject<ComponentRef<typeof View> | null>;
}

/** Copies a report as text, or shares it as a picture in a chat. */
export function ReportTools({ report, facts }: ReportToolsProps) {
  const granted = useGrants();
  const { id, reportNum, newHouseId, customId, customPhoneAll } = report;
  const source = { sourceId: id, sourceType: 1, newHouseId, reportNum };

  // The result has three meanings for `reportText`: undefined drops the phone line, an empty
  // string keeps the line with the no-value text, and anything else is printed as the numbers.
  const phones = async () => {
    if (!granted('showCustomerPhoneDetail')) return undefined;
    // With this grant the numbers come from the backend, not from the report at hand. An undefined
    // answer leaves the phone line out of the text.
    if (granted('showCustomerPhoneBtn'))
      return EstateOperationApi.getCustomerPhoneAll({
        channel: 2,
        ...source,
        customId,
        occurPageType: 1,
        operType: 1,
      });
    // Without the fallback to an empty string, an undefined number would look like a missing
    // grant, and the line would vanish instead of showing that there is no value.
    return (
      (granted('desensitizationCustomerPhoneDetail') ? maskPhones(customPhoneAll) : customPhoneAll) ?? ''
    );
  };

  // The phone request is awaited before the log call, so if it throws, no copy is logged.
  const notedText = async () => {
    const lines = reportText(report, {
      hasAgency: granted('stateMentShowCompanyName'),
      phones: await phones(),
    });
    // The backend logs who copies a report's text. If it can't, nothing is copied.
    const noted = await EstateOperationApi.saveRecord({
      ...source,
      occurPageType: 2,
      operType: 2,
      channel: 2,
      refId: 102,
    });
    // An undefined answer counts as a failed log. Throwing rejects the promise given to
    // `toClipboard`, so the lines never reach it.
    if (noted === undefined) throw new ApiError({});
    return lines;
  };

  // Hands over the promise, not the finished text, so `toClipboard` is called before the requests
  // have ended.
  const copy = () =>
    runAction({ request: () => toClipboard(notedText()), changesNothing: true, onSuccess: tellCopied });

  const share = () => sharePicture({ view: facts, format: 'jpg', scene: 0 });

  return (
    <View style={styles.tools}>
      <PressableThrottle onPress={copy} hitSlop={scaleSize(16)}>
        <Text style={styles.copy}>一键复制</Text>
      </PressableThrottle>
      <PressableThrottle onPress={share} hitSlop={scaleSize(16)} style={styles.share}>
        <Image source={AppImages.wechatIcon} style={styles.icon} />
        <Text style={styles.shareText}>分享</Text>
      </PressableThrottle>
    </View>
  );
}

const styles = StyleSheet.create({
  tools: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(32) },
  copy: {
    paddingHorizontal: scaleSize(20),
    lineHeight: scaleSize(48),
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: THEME_COLOR,
    borderWidth: pixelRatio(1),
    borderColor: THEME_COLOR,
    borderRadius: scaleSize(26),
  },
  share: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) },
  icon: { width: scaleSize(40), height: scaleSize(40) },
  shareText: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
});
