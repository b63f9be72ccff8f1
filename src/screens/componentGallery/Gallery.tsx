/*
 * Lists the gallery sections and shows the chosen one in place of the list, without navigating to
 * another screen. The section can come from a tap or from the route parameter, which is read as
 * the initial state. Both the list and the lazily loaded pages derive from sections, so a new
 * entry there appears in both.
 */
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { lazyPart } from '@/component/zvComponent/lazyPart';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { sections } from './sections';

/**
 * Built once at module level so that each page keeps the same component type; creating them during
 * render would remount the page and lose its state each time.
 */
const pages = Object.fromEntries(Object.entries(sections).map(([name, { load }]) => [name, lazyPart(load)]));

/** Shows the shared components in various states. Left out of production builds. */
export default function Gallery() {
  const params = useRoute().params as { section?: string } | undefined;
  const [section, setSection] = useState(params?.section);
  const Page = section && pages[section];
  // With no section, or an unknown name, the title falls back to 组件 and the list is shown.
  const { title = '组件', isWholePage } = sections[section ?? ''] ?? {};
  // Going back to the list is offered only if the section was picked there. When the route named
  // it, backClick is undefined and the header is left to its own behaviour.
  const close = section && !params?.section ? () => setSection(undefined) : undefined;
  return (
    <View style={styles.page}>
      {!isWholePage && <PageHeader title={title} backClick={close} />}
      {Page ? (
        <Page />
      ) : (
        Object.entries(sections).map(([name, { title }]) => (
          <Pressable key={name} accessibilityRole="button" onPress={() => setSection(name)}>
            <Text style={styles.row}>{title}</Text>
            <SeparatorLine />
          </Pressable>
        ))
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  row: {
    padding: scaleSize(32),
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
});
