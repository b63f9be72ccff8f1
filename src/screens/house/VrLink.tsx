import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { FloatingBackButton } from '@/component/FloatingBackButton';
import { WebPage } from '@/component/WebPage';
import { AppImages } from '@/component/zvComponent/images';
import { Toast } from '@/component/zvComponent/layers/Toast';
import { useParams } from '@/core/hooks';
import { isWebAddress } from '@/utils/isWebAddress';

/** The panorama of an estate or a house type, over the whole screen. */
export default function VrLink() {
  const { vrUrl } = useParams('VrLink');
  return (
    <View style={styles.page}>
      {isWebAddress(vrUrl) && <Tour url={vrUrl} />}
      <FloatingBackButton icon={AppImages.vrBack} ground="rgba(178,178,178,0.2)" />
    </View>
  );
}

/** The first picture of a tour appears a little after its page has loaded. */
const DRAWING_MS = 600;

function Tour({ url }: { url: string }) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isLoading = useRef(false);
  const clear = () => {
    if (isLoading.current) Toast.clear();
    isLoading.current = false;
  };
  useEffect(() => {
    Toast.loading();
    isLoading.current = true;
    return () => {
      clearTimeout(timer.current);
      if (isLoading.current) Toast.clear();
    };
  }, []);
  return (
    <WebPage
      url={url}
      title="VR看房"
      onLoadEnd={() => {
        clearTimeout(timer.current);
        timer.current = setTimeout(clear, DRAWING_MS);
      }}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#FFFFFF' } });
