/*
 * Draws a row with the specialist's name, phone number and a button that calls them. Whether it
 * appears depends on the grant that the caller names and on the specialist's data. A caller can
 * therefore render it without checking either first.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Tag, tagColors } from '@/component/records/Tag';
import { useCall } from '@/component/useCall';
import { Button } from '@/component/zvComponent/Button';
import { AppImages } from '@/component/zvComponent/images';
import { useGrants } from '@/core/grants';
import type { PartnerSpecialist } from '@/data/partner/company/types';
import type { AuthorityKey } from '@/utils/authority';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface SpecialistRowProps {
  /**
   * May be undefined, for instance while the record is loading. The row is then left out.
   */
  partner: PartnerSpecialist | undefined;
  /**
   * The caller chooses the grant, since a company and a store use different ones.
   */
  grant: AuthorityKey;
}

/** The outer-channel specialist of a company or a store, with a call button. */
export function SpecialistRow({ partner, grant }: SpecialistRowProps) {
  const call = useCall();
  // `useGrants` returns a function, which is called at once with this row's grant.
  const mayCall = useGrants()(grant);
  // The `{}` lets the fields be read without a partner, and both are then undefined.
  const { outMangerName: name, outMangerPhone: phone } = partner ?? {};
  // All three are needed, because a row without a number would have a button that can't call. An
  // empty string counts as missing too. The return stays below the hooks, as React needs them to
  // run in the same order on each render.
  if (!mayCall || !name || !phone) return null;
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text style={styles.name} numberOfLines={1}>
            {name}
          </Text>
          <Tag {...tagColors.role} text="外渠" />
        </View>
        <Text style={styles.phone} numberOfLines={1}>
          {phone}
        </Text>
      </View>
      <Button
        type="primary"
        line
        icon={AppImages.customerOrangePhoneImg}
        iconStyle={styles.icon}
        text="联系专员"
        style={styles.button}
        textStyle={styles.buttonText}
        onPress={() => call(phone)}
      />
    </View>
  );
}

/**
 * `texts` takes the width that the fixed-size button leaves. `flexShrink` on the name lets a long
 * one be cut off so that the tag beside it stays visible. The button's radius of 36 is half its
 * height of 72, which gives it round ends.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    paddingVertical: scaleSize(16),
    paddingHorizontal: scaleSize(24),
    borderTopWidth: pixelRatio(1),
    borderTopColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: '#FFFFFF',
  },
  texts: { flex: 1, gap: scaleSize(8) },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  name: {
    flexShrink: 1,
    fontSize: TEXT_FONTSIZE.TEXT_15_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  phone: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  icon: { width: scaleSize(32), height: scaleSize(32), marginRight: scaleSize(8) },
  button: { width: scaleSize(208), height: scaleSize(72), borderRadius: scaleSize(36) },
  buttonText: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE },
});
