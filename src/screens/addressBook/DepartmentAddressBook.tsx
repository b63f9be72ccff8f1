/*
 * Shows one level of the organisation below its breadcrumbs. The parameters bring either a
 * company, whose departments are loaded, or a department, whose people are. `Organisation` draws
 * both and pushes this page again for a department, with one more title, so the breadcrumbs match
 * the pages on the navigation stack.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { Touchable } from '@/component/zvComponent/Touchable';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { useParams } from '@/core/hooks';
import { useRecord } from '@/core/useRecord';
import { AddressBookApi } from '@/data/addressBook/AddressBookApi';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { Organisation, type OrganisationEntry } from './Organisation';

/** The departments of a company, or the people of a department. */
export default function DepartmentAddressBook() {
  // `companyId` goes with a department, whose request needs both ids. It is also handed down for
  // departments that have no company id of their own.
  const { companyInfo, department, companyId, title, titleList } = useParams('DepartmentAddressBook');
  // The id and the request both prefer `companyInfo`. Keep the two choices in step, or a
  // department's id would be sent as that of a company.
  const result = useRecord<OrganisationEntry[]>({
    id: companyInfo?.companyId ?? department?.functionalDepartmentId,
    request: (id) =>
      companyInfo
        ? AddressBookApi.getDepartmentByCompanyId({ companyId: id })
        : AddressBookApi.getMemberByDepartmentId({ cityCompanyId: companyId, functionalDepartmentId: id }),
  });
  return (
    <View style={styles.page}>
      <PageHeader title={title} />
      <WatermarkView>
        <Crumbs titles={titleList} />
        <Organisation result={result} companyId={companyId} titleList={titleList} />
      </WatermarkView>
    </View>
  );
}

/** Breadcrumbs to this page; a tap on an earlier name returns to its page. */
function Crumbs({ titles }: { titles: string[] }) {
  const navigation = useNavigation();
  // Lets the row jump to its end whenever the width of its content changes, so that the name of
  // the current page is in view even if the breadcrumbs are wider than the screen.
  const row = useRef<ScrollViewInstance>(null);
  // The distance from here is the number of pages to pop, which requires one page on the stack for
  // each title. With three titles `last` is 2: the first pops two pages, the second pops one, and
  // the third is the current page and can't be tapped. A single title keeps the usual colour,
  // since `here` only applies if there are earlier names.
  const last = titles.length - 1;
  return (
    <View style={styles.bar}>
      <ScrollView
        ref={row}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.crumbs}
        onContentSizeChange={() => row.current?.scrollToEnd({ animated: false })}
      >
        {titles.map((title, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two levels may have the same name
          <View key={index} style={styles.crumb}>
            <Touchable
              disabled={index === last}
              accessibilityRole={index === last ? undefined : 'link'}
              style={styles.touch}
              onPress={() => navigation.dispatch(StackActions.pop(last - index))}
            >
              <Text style={[styles.text, index === last && last > 0 && styles.here]}>{title}</Text>
            </Touchable>
            {index < last && <Image source={AppImages.arrowRightIcon} style={styles.arrow} />}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * `touch` is as high as the bar, so a tap anywhere above or below a name counts too.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  bar: { height: scaleSize(88), backgroundColor: '#FFFFFF' },
  crumbs: { paddingHorizontal: scaleSize(24) },
  crumb: { flexDirection: 'row', alignItems: 'center' },
  touch: { height: scaleSize(88), justifyContent: 'center' },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_ORANGE_COLOR },
  here: { color: TEXT_COLOR.TEXT_VVIII_COLOR },
  arrow: { width: scaleSize(28), height: scaleSize(28), marginHorizontal: scaleSize(8) },
});
