/*
 * Shows the user's roles by category and switches to the one confirmed. The roles, the current
 * role and the selection live in the chooseRole slice, which the page and its role list both read.
 * The page chooses its view from the stored list and the state of the request that loads it.
 * Inside Roles, measured offsets tie the category column to the scroll position in both
 * directions.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, Text, View } from 'react-native';
import { LoadingFailed } from '@/component/LoadingFailed';
import { SubmitBar } from '@/component/SubmitBar';
import { EmptyState } from '@/component/zvComponent/lists/EmptyState';
import { SkeletonLoader } from '@/component/zvComponent/lists/SkeletonLoader';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { Touchable } from '@/component/zvComponent/Touchable';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { useLoadById } from '@/core/useRecord';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import { CHIP_HEIGHT, RoleChip } from './RoleChip';

export default function ChooseRole() {
  const { curRole, selectedRole, allRoleSectionList } = useSlice('chooseRole');
  // These values only describe the request; the roles come from the slice. A non-empty stored list
  // therefore wins over a failed or pending request, and the failure, empty and skeleton views
  // appear only without any roles.
  const { isAnswered, hasFailed, reload } = useLoadById('own', false, actions.getUserAllRoles);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only the role at the start matters
  useEffect(() => {
    actions.updateSelectedRole(curRole);
    // The selection is in the shared store and would otherwise outlive the page.
    return () => {
      actions.updateSelectedRole('');
    };
  }, []);
  return (
    <WatermarkView style={styles.page}>
      <PageHeader title="切换角色" />
      {allRoleSectionList.length > 0 ? (
        <Roles />
      ) : (
        <View style={styles.list}>
          {hasFailed && <LoadingFailed onRetry={reload} />}
          {isAnswered && <EmptyState Type="emptyData" _Flex />}
          {!isAnswered && !hasFailed && <SkeletonLoader _Type="message" messageNum={4} />}
        </View>
      )}
      <SubmitBar text="确定" onPress={() => actions.changeCurRole(selectedRole)} />
    </WatermarkView>
  );
}

/** The roles by category. A tap on a category scrolls to it. The category at the top is highlighted. */
function Roles() {
  // Only the first entry of a section's data is read: an array of roles is drawn as chips, and
  // anything that isn't an object becomes the spacer.
  const { allRoleClassify, allRoleSectionList, curRole, selectedRole } = useSlice('chooseRole');
  const scroller = useRef<ScrollViewInstance>(null);
  /** Each category's vertical offset. */
  const tops = useRef<Record<string, number>>({});
  // Undefined when follow finds no category, for example at offset -20 during an overscroll;
  // highlighted then falls back to the first one.
  const [shown, setShown] = useState(allRoleClassify[0]);
  // Sizes the spacer. With a list height of 600 and a CLASS_HEIGHT of 200, the spacer is 400; a
  // last category of 200 plus that spacer fills the list exactly, so the category can reach the
  // top. The floor of 0 covers a list that is shorter than one category or not measured yet.
  const [listHeight, setListHeight] = useState(0);
  const highlighted = shown ?? allRoleClassify[0];

  // Takes the last section whose top has been reached, so the sections must be in display order.
  // The 1 absorbs fractions: with tops 0, 200 and 450, offset 199.5 gives the second section,
  // while 198 still gives the first. An unmeasured section counts as 0.
  const follow = (offset: number) =>
    setShown(allRoleSectionList.findLast(({ title }) => (tops.current[title] ?? 0) <= offset + 1)?.title);

  return (
    <View style={styles.roles}>
      <ScrollView style={styles.classes}>
        {allRoleClassify.map((name) => (
          <Touchable
            key={name}
            style={styles.className}
            accessibilityRole="button"
            onPress={() => scroller.current?.scrollTo({ y: tops.current[name] })}
          >
            {name === highlighted && <View style={styles.bar} />}
            <Text style={[styles.classText, name === highlighted && styles.highlighted]} numberOfLines={1}>
              {name}
            </Text>
          </Touchable>
        ))}
      </ScrollView>
      <ScrollView
        ref={scroller}
        style={styles.list}
        scrollEventThrottle={16}
        onLayout={({ nativeEvent }) => setListHeight(nativeEvent.layout.height)}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.y)}
      >
        {allRoleSectionList.map(({ title, data: [roles] }) => (
          <View
            key={title}
            onLayout={({ nativeEvent }) => {
              // Relative to the scrolled content, because this view is a direct child of the
              // ScrollView; inside another wrapper, the jump and the highlight would go wrong. A
              // ref holds it, so measuring causes no render.
              tops.current[title] = nativeEvent.layout.y;
            }}
          >
            {typeof roles === 'object' ? (
              <>
                <Text style={styles.title}>{title}</Text>
                <View style={styles.chips}>
                  {roles.map((role) => (
                    <RoleChip
                      key={role.roleCode}
                      role={role}
                      isCurrent={role.roleCode === curRole}
                      isSelected={role.roleCode === selectedRole}
                    />
                  ))}
                </View>
              </>
            ) : (
              // Lets the last category scroll to the top.
              <View style={{ height: Math.max(0, listHeight - CLASS_HEIGHT) }} />
            )}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

/** The height of a category with one row of roles. */
const CLASS_HEIGHT = scaleSize(68) + CHIP_HEIGHT + scaleSize(48);

/**
 * The title's 32 + 36 and the chips' padding of 24 above and below are the 68 and 48 in
 * CLASS_HEIGHT. Change them together, or the spacer no longer fits.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  roles: { flex: 1, flexDirection: 'row' },
  classes: {
    width: scaleSize(224),
    flexGrow: 0,
    flexShrink: 0,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  className: { height: scaleSize(96), justifyContent: 'center', paddingHorizontal: scaleSize(24) },
  bar: {
    position: 'absolute',
    left: 0,
    width: scaleSize(6),
    height: scaleSize(40),
    backgroundColor: THEME_COLOR,
  },
  classText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
  highlighted: { color: THEME_COLOR, fontWeight: '600' },
  list: { flex: 1 },
  title: {
    paddingTop: scaleSize(32),
    paddingHorizontal: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    lineHeight: scaleSize(36),
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
  chips: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: scaleSize(24),
    padding: scaleSize(24),
  },
});
