import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebPage, type WebPageHandle } from '@/component/WebPage';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { config } from '@/core/config';
import { useParams, useScreenBack } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { scaleSize } from '@/utils/ScreenUtil';

/** Makes a page that was written for large screens readable on a phone. */
const FIT_PAGE = `(() => {
  const viewport = document.createElement('meta');
  viewport.name = 'viewport';
  viewport.content = 'width=device-width,initial-scale=1,maximum-scale=1,user-scalable=no';
  document.head.appendChild(viewport);
  document.documentElement.style.width = '100%';
  Object.assign(document.body.style, { width: 'auto', margin: 0, fontSize: '14px', padding: '${scaleSize(24)}px' });
})(); true;`;

/** The privacy policy, or another web page. */
export default function Privacy() {
  const { title = '隐私政策', url = config.PRIVACY_PAGE } = useParams('Privacy') ?? {};
  const page = useRef<WebPageHandle>(null);
  const returnInPage = () => page.current?.goBack() ?? false;
  useScreenBack(returnInPage);
  return (
    <View style={styles.page}>
      {/* After a step back within the web page, `backClick` returns false to keep the arrow enabled. */}
      <PageHeader title={title} backClick={() => !returnInPage() && NavigationService.goBack()} />
      <WebPage ref={page} url={url} title={title} script={FIT_PAGE} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#FFFFFF' } });
