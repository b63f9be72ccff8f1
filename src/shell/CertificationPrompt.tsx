import { useState } from 'react';
import { lazyPart } from '@/component/zvComponent/lazyPart';
import { LayerBoundary } from '@/component/zvComponent/overlays/LayerBoundary';
import type { AppEvents } from '@/core/events';
import { useAppEvent } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';

const AuthModal = lazyPart(async () => ({ default: (await import('@/component/AuthModal')).AuthModal }));

const initial: AppEvents['changeAuthmodal'] = { ModalType: 'Store' };

/** Asks for a certification on top of any page. Other parts of the app open it by events. */
export function CertificationPrompt() {
  const [isVisible, setVisible] = useState(false);
  const [prompt, setPrompt] = useState(initial);
  const [opening, setOpening] = useState(0);
  const hide = () => setVisible(false);

  const open = () => {
    // Each opening mounts a new prompt, as the previous one may have crashed.
    if (!isVisible) setOpening(opening + 1);
    setVisible(true);
  };

  useAppEvent('changeAuthmodal', (next) => {
    setPrompt(next);
    open();
  });
  useAppEvent('prepareAuthmodal', setPrompt);
  useAppEvent('openAuthmodal', open);
  // The user has proved their identity: from now on, the prompt asks for their store.
  useAppEvent('refreshAuthDetail', () => setPrompt(initial));
  useAppEvent('closeAuthmodal', hide);
  useAppEvent('sessionEnd', () => {
    hide();
    setPrompt(initial);
  });
  useAppEvent('notificationOpened', hide);

  const certify = () => {
    const { ModalType, personDetail = {} } = prompt;
    if (NavigationService.goPage({ personDetail }, ModalType === 'Autonym' ? 'AutonymAuth' : 'StoreAuth'))
      hide();
  };
  if (opening === 0) return null;
  return (
    <LayerBoundary key={opening} onFailed={hide}>
      <AuthModal
        modalVisible={isVisible}
        type={prompt.ModalType}
        cancelBtnClick={hide}
        commitBtnClick={certify}
      />
    </LayerBoundary>
  );
}
