import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebPage, type WebPageHandle } from '@/component/WebPage';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { config } from '@/core/config';
import { useScreenBack } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { usePageView } from '@/core/usePageView';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';

/** The consumer site's calculator, the same for every city. */
const url = `${config.CONSUMER_HOST}/calc?cityCode=215000`;

/** The mortgage calculator. */
export default function WebViewH5() {
  const page = useRef<WebPageHandle>(null);
  usePageView({ pageName: 'WebViewH5', pageUrl: './home/WebViewH5' });
  const returnInPage = () => page.current?.goBack() ?? false;
  useScreenBack(returnInPage);
  return (
    <View style={styles.page}>
      {/* Returns false after a step back in the web page: the user may tap again at once. */}
      <PageHeader title="房贷计算器" backClick={() => !returnInPage() && NavigationService.goBack()} />
      <WebPage ref={page} url={url} title="房贷计算器" />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
});
