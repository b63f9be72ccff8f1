import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { useFollowing } from '@/core/sight';
import { BACKGROUND_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { SearchField } from '../SearchField';
import { PickManyList, type PickManyListProps } from './PickManyList';

interface PickPageProps<Row> extends Omit<PickManyListProps<Row>, 'onHeaderRefresh'> {
  title: string;
  /** Starts at the top. */
  onRefresh: () => void;
  /** Brings up to date what the list shows. */
  onReload: () => void;
  search: ComponentProps<typeof SearchField>;
}

/** The page on which sales or statements are searched for and picked. Those that have just been taken leave it. */
export function PickPage<Row>({ title, search, onRefresh, onReload, ...list }: PickPageProps<Row>) {
  useFollowing(['orders', 'statements'], onReload);
  return (
    <View style={styles.page}>
      <PageHeader title={title} />
      <SearchField hintSize={TEXT_FONTSIZE.TEXT_11_SIZE} {...search} />
      <WatermarkView style={styles.list}>
        <PickManyList
          loaderSkeletonType="renderCreateStateMentList"
          showsVerticalScrollIndicator={false}
          countIcon={AppImages.stateMentNumebrImg}
          onHeaderRefresh={onRefresh}
          {...list}
        />
      </WatermarkView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  list: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
});
