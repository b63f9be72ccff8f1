/*
 * Shows one block of rule text under a page header, both taken from the route's parameters, so it
 * loads nothing itself and `SignInPanel` must pass the text when it opens the page.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ScrollPage } from '@/component/zvComponent/lists/ScrollPage';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { useParams } from '@/core/hooks';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

export default function ActivityRuleDetail() {
  // The empty object keeps the page working without parameters. The title falls back through `||`,
  // so an empty string also gives the default one.
  const { title, content } = useParams('ActivityRuleDetail') ?? {};
  return (
    <View style={styles.page}>
      <PageHeader title={title || '规则说明'} />
      <ScrollPage contentContainerStyle={styles.content}>
        <Text style={styles.text}>{content}</Text>
      </ScrollPage>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  content: { padding: scaleSize(24) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, lineHeight: scaleSize(52), color: TEXT_COLOR.TEXT_VVI_COLOR },
});
