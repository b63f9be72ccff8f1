/*
 * Lets the user start a new estate in one of two ways, both ending in `EditHouseDetail`. Picking a
 * project opens the project list, which returns the chosen entry through a callback; its
 * developer, region and address then appear for checking, and the next button passes its id on.
 * The link near the bottom skips the choice and opens the form without an entry.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SubmitBar } from '@/component/SubmitBar';
import { NO_VALUE_TEXT } from '@/component/zvComponent/forms/InfoRow';
import { ValueCell } from '@/component/zvComponent/forms/ValueCell';
import { AppImages } from '@/component/zvComponent/images';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { Touchable } from '@/component/zvComponent/Touchable';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { NavigationService } from '@/core/NavigationService';
import type { DictionaryEstateEntry } from '@/data/estate/types';
import { Image } from '@/platform/Image';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/** The first page for adding an estate: the user picks a known project or starts with an empty form. */
export default function AddNewHouse() {
  // Undefined until a project is picked. It controls both the three detail rows and whether the
  // next button is enabled.
  const [entry, setEntry] = useState<DictionaryEstateEntry>();
  // The state setter itself is the callback, so the entry is stored as it comes. This works
  // because an entry is an object; React would call a function instead of storing it. Tapping the
  // cell again replaces the earlier choice.
  const choose = () =>
    NavigationService.goPage({ title: '楼盘', callBackFun: setEntry }, 'ChooseNewHouseList');
  // Both ways pass `isEdit: false`, since the form takes `isEdit` as true by default. Only the
  // next button adds `dictionaryId`, and as it is disabled without an entry, the optional id is
  // present whenever it can be pressed. An empty developer or address shows the common text for no
  // value, so the rows stay in place.
  return (
    <View style={styles.page}>
      <PageHeader title="新增楼盘" />
      <WatermarkView>
        <ValueCell title="新增楼盘" isRequired value={entry?.newHouseName} onPress={choose} />
        {entry && (
          <>
            <ValueCell title="开发商" value={entry.developer || NO_VALUE_TEXT} />
            <ValueCell title="项目行政区域" value={regionText(entry)} />
            <ValueCell title="楼盘地址" value={entry.newHouseAddress || NO_VALUE_TEXT} />
          </>
        )}
        <Touchable
          style={styles.missing}
          accessibilityRole="button"
          onPress={() => NavigationService.goPage({ isEdit: false }, 'EditHouseDetail')}
        >
          <Text style={styles.hint}>未找到楼盘项目，直接点击</Text>
          <Image source={AppImages.houseEditIcon} style={styles.icon} />
          <Text style={styles.add}>新增</Text>
        </Touchable>
      </WatermarkView>
      <SubmitBar
        text="下一步"
        disabled={!entry}
        onPress={() =>
          NavigationService.goPage({ isEdit: false, dictionaryId: entry?.id }, 'EditHouseDetail')
        }
      />
    </View>
  );
}

/**
 * Joins the parts that exist: a city "A" without an area but with the region "C" gives "A-C", with
 * no double dash. Without a city the other two parts are ignored and the text for no value is
 * shown, even if they are filled.
 */
const regionText = ({ cityName, areaName, region }: DictionaryEstateEntry) =>
  cityName ? [cityName, areaName, region].filter(Boolean).join('-') : NO_VALUE_TEXT;

/**
 * The automatic top margin of `missing` takes up the free height and so pushes the link towards
 * the bottom, while its bottom margin keeps it clear of the submit bar.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  missing: {
    height: scaleSize(88),
    marginTop: 'auto',
    marginBottom: scaleSize(300),
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(8),
    paddingHorizontal: scaleSize(32),
    borderWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_DDDDDD,
    borderRadius: scaleSize(8),
  },
  hint: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  icon: { width: scaleSize(32), height: scaleSize(32) },
  add: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_BLUE_VIII_COLOR },
});
