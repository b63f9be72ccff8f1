/*
 * Fills `NoAuthorityView` with a fixed text and two ways out, logging in again or choosing another
 * role; it passes no `retry`, so the notice itself can't be pressed.
 */
import { AppImages } from '@/component/zvComponent/images';
import { NavigationService } from '@/core/NavigationService';
import { chooseRole, NoAuthorityView } from './NoAuthorityModal';

export default function NoAuthorityPage() {
  return (
    <NoAuthorityView
      picture={AppImages.emptySYSAbnormal}
      text="暂无权限进入APP"
      actions={[
        { caption: '退出登录', onPress: NavigationService.resetToLoginPage },
        { caption: '切换角色登录', onPress: chooseRole },
      ]}
    />
  );
}
