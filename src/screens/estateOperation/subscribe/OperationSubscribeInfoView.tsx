/*
 * Shows a subscription read-only and decides whether the link to change its amounts appears. The
 * sheet does the drawing; this component supplies the status, the source for the phone numbers and
 * the link. The link opens either because the record itself allows editing or because a set of
 * conditions on status, flags and contract holds.
 */
import { StyleSheet, Text } from 'react-native';
import { SubscribeSheet } from '@/component/orders/detail/SubscribeSheet';
import { AppImages } from '@/component/zvComponent/images';
import { Touchable } from '@/component/zvComponent/Touchable';
import { NavigationService } from '@/core/NavigationService';
import type { OperationViewFlags, SubscribeDetail } from '@/data/estateOperation/types';
import { Image } from '@/platform/Image';
import { dealState, dealSubscriptionCodes, subscribeCodes, subscribeStates } from '@/utils/orderStatus';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface OperationSubscribeInfoViewProps {
  id: string;
  /**
   * May be incomplete. A missing status is looked up as -1 when `isDeal` isn't set, whereas a
   * status of 0 is kept.
   */
  subscription: Partial<SubscribeDetail>;
  /**
   * Used twice: the sheet gets the flags as they are, and the test for the link needs
   * `hasReportInfo` without `hasCaseInfo`.
   */
  flags: OperationViewFlags;
  /** Shows the status of the whole deal instead of the subscription's. */
  isDeal?: boolean;
  /** Whether there is a draft contract. If so, the amounts can only be changed with `canEditSubscribe`. */
  isSigned?: boolean;
}

/** Shows a subscription. Users who may change it get a link (修改金额) to its form. */
export function OperationSubscribeInfoView(props: OperationSubscribeInfoViewProps) {
  const { id, subscription, flags, isDeal, isSigned } = props;
  // `isSign` comes with the record, while `isSigned` is set by the page that shows it. Either one
  // is enough to close the conditional way to the form.
  const { status, isSign, canEditSubscribe } = subscription;
  // A passed subscription with `hasReportInfo` true, `hasCaseInfo` false and neither sign flag set
  // gets the link. Setting `isSigned` on the same record removes it, unless `canEditSubscribe` is
  // true, which is enough alone.
  const isOpenToChecker =
    status === subscribeCodes.passed && flags.hasReportInfo && !flags.hasCaseInfo && !isSign && !isSigned;
  // `isDeal` must choose both the state and the rejected code, since the same status is read with
  // either table. The form page receives a shallow copy of the subscription, not the object shown
  // here.
  return (
    <SubscribeSheet
      subscription={subscription}
      state={isDeal ? dealState(status) : subscribeStates[status ?? -1]}
      isRejected={status === (isDeal ? dealSubscriptionCodes : subscribeCodes).rejected}
      number={subscription.subscribeNum}
      phones={subscription.customPhoneAll}
      phoneSource={{ sourceId: id, sourceType: 3, occurPageType: 5 }}
      flags={flags}
      sectionAction={
        (canEditSubscribe || isOpenToChecker) && (
          <Touchable
            accessibilityRole="button"
            hitSlop={scaleSize(24)}
            style={styles.change}
            onPress={() =>
              NavigationService.goPage({ id, subscribeDetail: { ...subscription } }, 'SubscribeEditView')
            }
          >
            <Image source={AppImages.subscribeEditMoney} style={styles.icon} />
            <Text style={styles.text}>修改金额</Text>
          </Touchable>
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  change: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) },
  icon: { width: scaleSize(32), height: scaleSize(32) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_BLUE_VII_COLOR },
});
