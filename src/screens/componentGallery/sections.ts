/*
 * Maps the key of each gallery section to its title and to a function that imports its screen. As
 * the import sits inside a function, building this table loads none of the screens; that waits
 * until `load` is called.
 */
import type { ComponentType } from 'react';

interface Section {
  title: string;
  /**
   * The imported module must have a component as its default export.
   */
  load: () => Promise<{ default: ComponentType }>;
  /** Hides the gallery's header, as the section has its own. */
  isWholePage?: boolean;
}

/**
 * A key without an entry gives undefined at run time. Set isWholePage for a screen that draws its
 * own header, as the wizard does with its titled page shell.
 */
export const sections: Record<string, Section> = {
  basics: { title: '基础组件', load: () => import('./Basics') },
  lists: { title: '列表', load: () => import('./Lists') },
  pages: { title: '滑动标签页', load: () => import('./Pages') },
  orders: { title: '多标签列表', load: () => import('./Orders') },
  filters: { title: '筛选', load: () => import('./Filters') },
  forms: { title: '表单', load: () => import('./Forms') },
  formsTable: { title: '长表单', load: () => import('./FormsTable') },
  formsRows: { title: '可删除的行与状态', load: () => import('./FormsRows') },
  photos: { title: '图片', load: () => import('./Photos') },
  records: { title: '信息行', load: () => import('./Records') },
  record: { title: '一条记录', load: () => import('./Record') },
  wizard: { title: '分步表单', load: () => import('./Wizard'), isWholePage: true },
  regions: { title: '地区', load: () => import('./Regions') },
  pickOne: { title: '选择一项', load: () => import('./PickOne'), isWholePage: true },
  statistics: { title: '统计', load: () => import('./Statistics'), isWholePage: true },
  charts: { title: '图表', load: () => import('./Charts') },
  landscape: { title: '横屏表格', load: () => import('./Landscape'), isWholePage: true },
};
