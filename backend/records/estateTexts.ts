/*
 * Holds the wording from which sample estates are put together. `createEstate` and its helpers
 * choose entries by random draws or by remainders of an estate's number or index, so the order and
 * length of a list decide which estate gets which text.
 */
import type { IconName } from '../pictures/icons.ts';

/**
 * The space at the end of the first two lines keeps names apart once the strings are joined. There
 * are 48 starts, so a city with 48 estates can use each of them once.
 */
export const nameStarts = (
  '澄砚 栖禾 漪澜 望舒 云杉 知微 拾翠 听竹 枕溪 沐川 归燕 锦禾 墨屿 清晏 月白 松筠 ' +
  '观澜 青梧 南枝 予棠 鹿鸣 溪云 朗月 晴川 白鹭 星野 浅草 逐光 汀兰 悦山 隐秀 和风 ' +
  '槐序 芳洲 若水 风荷 长歌 沁园 暖树 初见 疏影 未央 怀瑾 采薇 清越 云起 临渊 见山'
).split(' ');

/**
 * Keyed by property type, and each type in `propertyTypes` needs an entry here. `createEstate`
 * steps through a list by five, which can reach every ending only while the length is no multiple
 * of 5.
 */
export const nameEnds: Record<number, string[]> = {
  1: ['雅苑', '华庭', '湾', '府', '里', '嘉园', '名邸', '花园', '时光', '新城', '公馆', '云邸'],
  2: ['别院', '叠墅', '山庄', '合院'],
  3: ['大厦', '中心'],
  4: ['天街', '坊'],
  8: ['公寓', '寓所'],
};

export const streets = '澜湖路 栖霞街 望亭路 枫林街 星港路 书院巷 锦绣路 长桥街 苏蕙路 清溪路'.split(' ');

export const developers = ['澄砚', '禾木', '远屿', '岸禾', '栖筑', '明岚', '青舟', '和筑'];

export const discounts = [
  '全款98折，按揭99折；老带新再减5000元物业费。',
  '认筹5000抵3万，限前50组客户。',
  '首付分期两年免息，开盘当天认购额外99折。',
  '',
];

/**
 * An estate gets exactly five of these eight, chosen by `(number + position * 5) % 8 < 5`. Number
 * 1 gets positions 0, 2, 3, 5 and 7. With another list length, the 8 in that filter no longer
 * gives an even choice.
 */
export const sellingPoints: { icon: IconName; title: string; content: string }[] = [
  { icon: 'TrainFront', title: '双地铁', content: '步行6分钟到地铁站，两条线路换乘，25分钟直达市中心。' },
  { icon: 'GraduationCap', title: '名校旁', content: '小学、初中均在800米内，上学不用过主干道。' },
  { icon: 'Trees', title: '公园绿地', content: '社区紧邻生态公园，约3公里环湖步道，四季有景。' },
  { icon: 'ShoppingBag', title: '商业配套', content: '家门口就是邻里中心，生鲜、餐饮、亲子一站配齐。' },
  { icon: 'Sun', title: '南北通透', content: '全明户型，南向面宽最大13.8米，冬至日照超过4小时。' },
  { icon: 'ShieldCheck', title: '智慧安防', content: '五重安防，刷脸归家，访客车辆线上预约。' },
  { icon: 'Hospital', title: '三甲医院', content: '距三甲医院直线1.2公里，家人健康更安心。' },
  { icon: 'Car', title: '车位充足', content: '车位配比1:1.3，人车分流，地库直达单元门厅。' },
];

/** By kind: information, events, price changes, new releases. */
export const news: { title: string; content: string; photos: number }[][] = [
  [
    { title: '楼盘相册已更新', content: '新增样板间实景图，欢迎转发给意向客户。', photos: 4 },
    { title: '补充学区信息', content: '根据教育部门最新公告更新施教范围，仅供参考。', photos: 0 },
    { title: '户型图更新', content: '', photos: 2 },
    { title: '周边规划更新', content: '项目东侧地块规划为社区公园，预计明年年底开放。', photos: 1 },
    { title: '物业信息更新', content: '物业服务标准与收费标准已更新，详见楼盘信息。', photos: 0 },
  ],
  [
    {
      title: '周末到访有礼',
      content: '本周六、周日到访即送绿植一份，每组客户限领一次，赠完为止。',
      photos: 3,
    },
    { title: '样板间开放日', content: '全新样板间正式开放，每天9:30-17:30接待，需提前一天报备。', photos: 6 },
    { title: '带看奖加码', content: '活动期间有效带看奖励上调，当月结算。', photos: 0 },
  ],
  [
    { title: '部分房源价格调整', content: '3号楼、5号楼东边户每平方米下调300元，其他房源不变。', photos: 0 },
    { title: '一房一价公示更新', content: '新备案价格已公示，请以现场公示为准。', photos: 1 },
  ],
  [
    { title: '加推2栋小高层', content: '加推建面约89-125㎡三至四房，共136套，现场登记中。', photos: 2 },
    { title: '首次开盘', content: '首开房源去化七成，剩余楼层以现场为准。', photos: 3 },
  ],
];

/** What was done to an estate, newest first. */
export const logLines = [
  ['上传【楼盘相册】4张', '更新【楼盘动态】'],
  ['楼盘等级：A级'],
  ['编辑【佣金政策】'],
  ['编辑【激励政策】', '生效日期：次月1日'],
];
