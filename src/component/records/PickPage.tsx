/*
 * Puts a header and a search field above a `PickManyList`, and passes everything except `title`
 * and `search` on to that list. The page holds no picks: they come in as `picked` and changes go
 * out through `onPick`.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { BACKGROUND_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { SearchField } from '../SearchField';
import { PickManyList, type PickManyListProps } from './PickManyList';

interface PickPageProps<Row> extends PickManyListProps<Row> {
  title: string;
  /**
   * Spread after the default `hintSize`, so it can replace it. The list's skeleton, scroll
   * indicator and count icon can be replaced by the page's props in the same way.
   */
  search: ComponentProps<typeof SearchField>;
}

/** A page for searching and picking sales or statements. */
export const PickPage = <Row,>({ title, search, ...list }: PickPageProps<Row>) => (
  <View style={styles.page}>
    <PageHeader title={title} />
    <SearchField hintSize={TEXT_FONTSIZE.TEXT_11_SIZE} {...search} />
    <WatermarkView style={styles.list}>
      <PickManyList
        loaderSkeletonType="renderCreateStateMentList"
        showsVerticalScrollIndicator={false}
        countIcon={AppImages.stateMentNumebrImg}
        {...list}
      />
    </WatermarkView>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  list: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
});
