import { Toast } from '@/component/zvComponent/overlays/Toast';
import { NavigationService } from '@/core/NavigationService';
import { actions } from '@/store/Actions';
import { QrScanner } from './QrScanner';

/** Scans a company's QR code, then opens the registration of a platform account. */
export default function CompanyAuth() {
  return (
    <QrScanner
      onCode={({ route, parm }) => {
        if (route !== 'CityCompanyInformation') return Toast.show('请扫描公司二维码');
        NavigationService.goPage({ accountType: 2 }, 'Register');
        actions.updateRegitsterParam('company', parm);
      }}
    />
  );
}
