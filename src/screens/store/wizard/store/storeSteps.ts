/**
 * Names the store wizard's steps; each page's `step` counts from 0.
 */
export const storeWizard = { title: '公司信息', steps: ['公司信息', '门店信息', '证件上传'] };
