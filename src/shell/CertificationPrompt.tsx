import { useState } from 'react';
import { AuthModal } from '@/component/AuthModal';
import type { AppEvents } from '@/core/events';
import { useAppEvent } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';

/** The one prompt that the whole app shares. Distant parts open it by events. */
export function CertificationPrompt() {
  const [isVisible, setVisible] = useState(false);
  const [prompt, setPrompt] = useState<AppEvents['changeAuthmodal']>({ ModalType: 'Store' });
  const hide = () => setVisible(false);

  useAppEvent('changeAuthmodal', (next) => {
    setPrompt(next);
    setVisible(true);
  });
  useAppEvent('openAuthmodal', () => setVisible(true));
  useAppEvent('closeAuthmodal', hide);
  useAppEvent('sessionEnd', hide);

  const certify = () => {
    hide();
    const { ModalType, personDetail = {} } = prompt;
    NavigationService.goPage({ personDetail }, ModalType === 'Autonym' ? 'AutonymAuth' : 'StoreAuth');
  };
  return (
    <AuthModal
      modalVisible={isVisible}
      type={prompt.ModalType}
      cancelBtnClick={hide}
      commitBtnClick={certify}
    />
  );
}
