/*
 * Lists the operating companies of the current city and lets the user switch to one of them. A tap
 * marks the row at once, sends the change, and puts the mark back if the change is not confirmed.
 * On success the choice is stored first and announced by an event second, and then the page
 * closes. The list shows a skeleton while loading and a retry view after a failure.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { LoadingFailed } from '@/component/LoadingFailed';
import { AppImages } from '@/component/zvComponent/images';
import { SkeletonLoader } from '@/component/zvComponent/lists/SkeletonLoader';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { Touchable } from '@/component/zvComponent/Touchable';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { AppStorage, currentCityCode } from '@/core/AppStorage';
import { emit } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import { withOutcomeCheck } from '@/core/submissions';
import { useRecord } from '@/core/useRecord';
import { loadRoleCompany } from '@/data/login/roleCompany';
import { MineApi, type OperateCompany } from '@/data/mine/MineApi';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/**
 * Reads storage on every call, which suits both uses: the first selection and the return to it
 * after a failed change. With nothing stored it gives `undefined`, and no row is marked.
 */
const storedCompanyId = () => AppStorage.get('roleCompanyInfo')?.cityCompanyId;

/** Lets the user choose which of the city's companies they work for. */
export default function ChangeCompanyList() {
  // The city code serves as the record's id and as the request's argument, so the list belongs to
  // the city that was current at render.
  const companies = useRecord({
    id: currentCityCode(),
    request: (cityCode) => MineApi.getOperateCompanyList({ cityCode }),
  });
  // Passes the function itself, not its result, so React reads storage for the first render only.
  const [selectedCompanyId, setSelectedCompanyId] = useState(storedCompanyId);

  const choose = ({ cityCompanyId, cityCompanyName, chooseId }: OperateCompany) =>
    runAction({
      request: async () => {
        // Marks the tapped row before the server answers. The `finally` block below must therefore
        // be able to undo it.
        setSelectedCompanyId(cityCompanyId);
        let isChanged = false;
        try {
          // The second callback settles an unclear outcome by loading the company the server now
          // holds. If company 12 was chosen and 12 comes back, it returns `null`, which counts as
          // changed; if 7 comes back, it returns `undefined`, which does not.
          const answer = await withOutcomeCheck(
            MineApi.changeOperateCompany({ cityCompanyId, chooseId }),
            async () => {
              const company = await loadRoleCompany();
              // Compares as strings so that the number 12 and the text "12" are the same company,
              // as in the list's `isSelected` test.
              return String(company?.cityCompanyId) === String(cityCompanyId) ? null : undefined;
            },
          );
          isChanged = answer !== undefined;
          return answer;
        } finally {
          // Runs after a thrown error as well as after an `undefined` answer. The new company is
          // stored later, in `onSuccess`, so storage is the source for the mark to restore.
          if (!isChanged) setSelectedCompanyId(storedCompanyId());
        }
      },
      onSuccess: () => {
        // Must precede the event: `MinePage` reacts to it by reading `roleCompanyInfo` from
        // storage and would otherwise show the former company.
        AppStorage.save('roleCompanyInfo', { cityCompanyId, cityCompanyName });
        emit('ChangeRoleCompanyInfo');
      },
      next: NavigationService.goBack,
    });

  return (
    <View style={styles.page}>
      <PageHeader title="切换公司" LeftIcon={AppImages.commonCancelImg} />
      <WatermarkView>
        {companies.record ? (
          <FlatList
            data={companies.record}
            keyExtractor={({ cityCompanyId }) => String(cityCompanyId)}
            renderItem={({ item }) => (
              <CompanyRow
                name={item.cityCompanyName}
                isSelected={String(item.cityCompanyId) === String(selectedCompanyId)}
                onPress={() => choose(item)}
              />
            )}
          />
        ) : companies.hasFailed ? (
          <LoadingFailed onRetry={companies.reload} />
        ) : (
          <SkeletonLoader _Type="message" messageNum={3} />
        )}
      </WatermarkView>
    </View>
  );
}

/**
 * Holds no state of its own. The parent decides which row is selected, and the radio role with
 * `aria-checked` tells screen readers what the mark shows visually.
 */
const CompanyRow = (props: { name: string; isSelected: boolean; onPress: () => void }) => (
  <View>
    <Touchable style={styles.row} role="radio" aria-checked={props.isSelected} onPress={props.onPress}>
      <Image source={AppImages.mineCompanyIcon} style={styles.icon} />
      <Text style={styles.name} numberOfLines={1}>
        {props.name}
      </Text>
      {props.isSelected && <Image source={AppImages.mineCompanySelected} style={styles.mark} />}
    </Touchable>
    <SeparatorLine type={1} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  row: {
    minHeight: scaleSize(120),
    paddingHorizontal: scaleSize(24),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
  },
  icon: { width: scaleSize(64), height: scaleSize(64) },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  mark: { width: scaleSize(40), height: scaleSize(40) },
});
