/*
 * Holds the user agreement as plain data, apart from its layout. The opening takes the app's and
 * the company's names from `brand` when the module loads, so they aren't repeated in the text.
 */
import { brand } from '@/core/brand';

/**
 * One paragraph of a section. The texts carry no numbering of their own.
 */
interface Clause {
  text: string;
  /**
   * Points that belong under `text`, which then ends with a colon. Left out if the paragraph
   * stands alone.
   */
  items?: string[];
}

/**
 * The order of the sections and clauses is the reading order.
 */
interface Agreement {
  opening: string;
  sections: { title: string; clauses: Clause[] }[];
}

/** The user agreement (用户协议). */
export const agreement: Agreement = {
  opening: `欢迎使用${brand.name}。本协议由您与${brand.company}（以下简称“平台”）订立，请您在注册、登录或使用前仔细阅读。`,
  sections: [
    {
      title: '协议的接受与变更',
      clauses: [
        { text: '您注册、登录或使用本应用，即表示您已阅读并同意本协议的全部内容。' },
        {
          text: '平台可能根据业务需要调整本协议，恕不另行通知。调整后您继续使用本应用，即视为接受新的协议。',
        },
        { text: '您违反本协议的，平台有权视情节暂停或终止向您提供服务，并保留追究责任的权利。' },
      ],
    },
    {
      title: '内容规范',
      clauses: [
        {
          text: '您不得利用本应用发布、传播下列内容：',
          items: [
            '违反法律法规或公序良俗的内容；',
            '虚假的房源、价格、客户或交易信息；',
            '侵犯他人隐私、名誉、知识产权等合法权益的内容；',
            '含有病毒或其他可能损害设备与网络安全的内容。',
          ],
        },
        { text: '您应当保证录入的客户信息来源合法，并已取得客户本人的同意。' },
      ],
    },
    {
      title: '使用规则与责任',
      clauses: [
        { text: '请妥善保管账号与密码。以您的账号进行的操作，均视为您本人的行为。' },
        { text: '楼盘资料、价格与佣金政策仅供参考，以案场公示和书面合同为准。' },
        { text: '因网络、设备故障或不可抗力造成的服务中断，平台将尽力恢复，但不承担由此产生的间接损失。' },
      ],
    },
    {
      title: '法律适用与争议解决',
      clauses: [
        { text: '本协议适用中华人民共和国法律。' },
        {
          text: '因本协议产生的争议，双方应友好协商；协商不成的，可向平台所在地有管辖权的人民法院提起诉讼。',
        },
        { text: '本协议部分条款无效的，不影响其他条款的效力。' },
      ],
    },
  ],
};
