import { Toast } from '@/component/zvComponent/overlays/Toast';
import { NavigationService } from '@/core/NavigationService';
import { QrScanner } from './QrScanner';

/** Scans the code of the store to which the user belongs. */
export default function StoreAuth() {
  return (
    <QrScanner
      onCode={({ route, ...scanData }) => {
        // The code's `route` is untrusted: it may open only `StoreInformation`.
        if (route !== 'StoreInformation') return Toast.show('请扫描门店二维码');
        NavigationService.goPage({ scanData }, 'StoreInformation');
      }}
    />
  );
}
