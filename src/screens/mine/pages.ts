import { comingSoon } from '@/component/comingSoon';
import type { Pages } from '@/core/routes';

declare module '@/core/routes' {
  interface RouteParams {
    Setting: undefined;
    ChangePassword: undefined;
    AboutUs: undefined;
    PersonalEdit: undefined;
    /** `avatarType`: 1 square, 2 three to four */
    PersonalAvatar: {
      imgUrl: string;
      avatarType: number;
      getImageCallback?: (url: string, id: string, type: number) => void;
    };
    Privacy: undefined | { title?: string; url?: string };
    Contract: undefined;
    Feedback: undefined | { roleName?: string };
    QualificationDetail:
      | undefined
      | { photoId?: string; userId?: string; name?: string; isHttpImg?: boolean };
    ChangeCompanyList: undefined;
    CancelWarning: undefined;
    CancelWarningMore: { isPass?: boolean; message?: string[] };
    CancelWarningSubmit: { cellPhone: string };
  }
}

export const minePages = {
  Setting: comingSoon('设置中心'),
  ChangePassword: comingSoon('修改密码'),
  AboutUs: comingSoon('关于我们'),
  PersonalEdit: comingSoon('个人资料'),
  PersonalAvatar: comingSoon('个人头像'),
  Privacy: comingSoon('隐私政策'),
  Contract: comingSoon('用户协议'),
  Feedback: comingSoon('意见反馈'),
  QualificationDetail: comingSoon('从业资质'),
  ChangeCompanyList: comingSoon('切换公司'),
  CancelWarning: comingSoon('账号注销'),
  CancelWarningMore: comingSoon('账号注销'),
  CancelWarningSubmit: comingSoon('账号注销'),
} satisfies Pages;
