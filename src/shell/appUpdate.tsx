/*
 * Asks the server for a newer version and offers it through the platform's updater if that is
 * installed, otherwise through `UpdateModal` in an overlay slot.
 */
import { hideAsync } from 'expo-splash-screen';
import { overlaySlot } from '@/component/zvComponent/overlays/Overlay';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { AppApi, type UpdateAnswer } from '@/core/AppApi';
import { AppStorage } from '@/core/AppStorage';
import { NavigationService } from '@/core/NavigationService';
import { AppUpdater } from '@/platform/AppUpdater';
import { deviceInfo } from '@/platform/deviceInfo';
import { getNewVersion } from '@/platform/newVersion';
import { Device } from '@/utils/Device';
import { versionTag } from '@/utils/versionTag';

const slot = overlaySlot({ outlivesSession: true });

/** Offers a newer version if there is one. Opens the login page if that version demands a new login. */
export async function checkUpdate() {
  const { appVersion } = deviceInfo;
  try {
    const answer = await AppApi.checkUpdate({
      appVersion,
      versionTag: versionTag(appVersion),
      platform: Device.isiOS ? 'iOS' : 'Android',
    });
    // No answer and an answer without an update both end here, so `mandatoryLogin` counts only
    // together with an update.
    if (!answer?.update) return;
    await offer(answer);
    // `offer` finishes once the offer is made, not once the user has decided. The login page
    // therefore follows half a second later, whatever the user does.
    if (answer.mandatoryLogin && AppStorage.get('userToken')) {
      setTimeout(NavigationService.resetToLoginPage, 500);
    }
  } catch {
    // Reached if the request or the offer fails; the splash screen is hidden so that it can't
    // cover the app.
    await hideAsync();
  }
}

async function offer({ currentVersion, memo, url, force = false }: UpdateAnswer) {
  const title = `发现新版本V${currentVersion}`;
  if (AppUpdater.isInstalled()) {
    AppUpdater.UpdateApp({
      apkUrl: url,
      updateTitle: title,
      updateContent: memo,
      force,
      uiType: AppUpdater.UiType().PLENTIFUL,
      OnBtnClickListener: () => false,
    });
    return;
  }
  // Loaded on demand, so the window's code is fetched only when it is needed.
  const { UpdateModal } = await import('./UpdateModal');
  slot.show(
    <UpdateModal
      title={title}
      content={memo}
      isForce={force}
      updateBtnClick={() => {
        getNewVersion(url).catch(() => Toast.show('打开AppStore失败，请自行打开AppStore更新'));
      }}
      cancelBtnClick={slot.hide}
    />,
  );
}
